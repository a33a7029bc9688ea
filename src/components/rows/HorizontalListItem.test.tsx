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
