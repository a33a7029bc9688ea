import { expect, it } from 'vitest';
import { filterIndexed, findIndex } from './collections';

it('falls back to the first position', () => {
  expect(findIndex(['a', 'b'], (item) => item === 'b')).toBe(1);
  expect(findIndex(['a', 'b'], (item) => item === 'c')).toBe(0);
  expect(findIndex([], () => true)).toBe(0);
});

it('filters by position', () => {
  expect(filterIndexed(['a', 'b', 'c'], (index) => index % 2 === 0)).toEqual(['a', 'c']);
});
