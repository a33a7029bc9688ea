import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Sbnb } from '@/platform/systemBars';
import { render } from '@/testing/render';
import { delay } from '@/utils/delay';
import { AppStatusBar } from './AppStatusBar';
import { mergePropsStack } from './StatusBar';

test('later entries win field by field, and absent fields take nothing away', () => {
  const base = { backgroundColor: 'black', barStyle: 'default' } as const;
  const entries = [
    { barStyle: 'dark-content', backgroundColor: '#FFFFFF' } as const,
    { backgroundColor: '#FEFAF0', barStyle: undefined },
  ];
  expect(mergePropsStack(entries, base)).toEqual({
    backgroundColor: '#FEFAF0',
    barStyle: 'dark-content',
  });
});

function Screens() {
  const [isCovered, setIsCovered] = useState(false);
  return (
    <>
      <AppStatusBar barStyle="dark-content" backgroundColor="#FFFFFF" />
      {isCovered && <AppStatusBar barStyle="light-content" backgroundColor="#262119" />}
      <PrimaryButton title="Turn" onPress={() => setIsCovered(!isCovered)} />
    </>
  );
}

beforeEach(() => {
  vi.spyOn(Sbnb, 'setSystemUIColor');
  vi.spyOn(Sbnb, 'setStatusBarStyle');
});

test('the newest screen colours the bars once, and gives them back', async () => {
  render(<Screens />);
  const turn = page.getByRole('button', { name: 'Turn' });
  await turn.click();
  await turn.click();
  await delay(20);
  expect(vi.mocked(Sbnb.setSystemUIColor).mock.calls).toEqual([
    ['#FFFFFF', '#FFFFFF'],
    ['#262119', '#262119'],
    ['#FFFFFF', '#FFFFFF'],
  ]);
  expect(vi.mocked(Sbnb.setStatusBarStyle).mock.calls).toEqual([[true], [false], [true]]);
});
