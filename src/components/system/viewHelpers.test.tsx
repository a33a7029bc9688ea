import { createRef } from 'react';
import { ScrollView, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '@/testing/render';
import { fonts } from '@/theme';
import { viewHelpers } from './viewHelpers';

test.each([
  ['short', 'A word', 340, 1],
  ['long', 'm m m m', 16, 4],
  ['with line breaks', 'one\ntwo\n\nfour', 340, 4],
])('counts the lines of a text that is %s', (_, text, maxWidth, lines) => {
  const { lineCount } = viewHelpers.measureText({ ...fonts.f14w400, maxWidth, text });
  expect(lineCount).toBe(lines);
});

const scroll = createRef<ScrollView>();

test.each([
  ['start', { scrollViewRef: scroll, offset: 10 }, 490],
  ['end', { scrollNativeID: 'scroll', scrollToEnd: true }, 400],
  // The whole child counts for more than the room before it.
  ['whole', { scrollNativeID: 'scroll', offset: 150 }, 450],
])('brings the %s of a child into view', async (_, target, expected) => {
  render(
    <View style={{ height: 300 }}>
      <ScrollView ref={scroll} testID="scroll" nativeID="scroll">
        <View style={{ height: 500 }} />
        <View nativeID="the child" style={{ height: 200 }} />
        <View style={{ height: 900 }} />
      </ScrollView>
    </View>,
  );
  const element = () => page.getByTestId('scroll').element();
  await vi.waitFor(() => expect(element().scrollHeight).toBe(1600));
  viewHelpers.scrollToChild({ ...target, childNativeID: 'the child' });
  await vi.waitFor(() => expect(element().scrollTop).toBe(expected));
});
