import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderScreen } from '@/testing/render';
import { ResultScreen } from './ResultScreen';

test('screen readers begin with how it ended', async () => {
  renderScreen(() => (
    <ResultScreen
      buttons={[{ title: 'Okay' }]}
      headline="Success"
      message="The money is there."
      picture="success_green"
      title="Transfer"
    />
  ));
  await expect.element(page.getByRole('heading', { name: 'Success' })).toHaveFocus();
});
