import { View } from 'react-native';
import { expect, test } from 'vitest';
import { text } from '@/testing/finders';
import { render } from '@/testing/render';
import { HorizontalListItem } from './HorizontalListItem';

test('a value has the room that its short title leaves', async () => {
  const date = '02 January 2027, 10:21 AM';
  render(
    <View style={{ width: 320 }}>
      <HorizontalListItem multiline title="Created" value={date} />
    </View>,
  );
  await expect.element(text(date)).toBeVisible();
  const boxOf = (name: string) => text(name).element().getBoundingClientRect();
  expect(boxOf(date).height).toBeCloseTo(boxOf('Created').height, 0);
  expect(boxOf(date).right).toBeCloseTo(320, 0);
});

test('a long title is cut, not the amount beside it', async () => {
  const amount = '$1,500.00';
  render(
    <View style={{ width: 320 }}>
      <HorizontalListItem title={'What was paid for '.repeat(5)} value={amount} />
    </View>,
  );
  await expect.element(text(amount)).toBeVisible();
  const { scrollWidth, clientWidth } = text(amount).element();
  expect(scrollWidth).toBe(clientWidth);
});
