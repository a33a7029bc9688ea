import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

const photo = fileURLToPath(new URL('../src/icons/all/email.webp', import.meta.url));

test('the assistant is asked, with a photo too, left alone, and forgotten', async () => {
  const app = await openApp();
  await signIn(app);
  const { page, press } = app;
  const answers = page.getByRole('button', { name: 'Copy text' });
  await press('AI assistant');
  await press('What is leverage?');
  await page.getByRole('table').getByText('$50,000').waitFor();

  await press('Attach photo');
  const chooser = page.waitForEvent('filechooser');
  await press('Gallery');
  await (await chooser).setFiles(photo);
  await page.getByRole('button', { name: /^Delete: email/ }).waitFor();
  await page.getByRole('textbox').fill('How is my balance doing?');
  await press('Send');
  // The answer comes while nobody looks.
  await press('Photo 1');
  const enlarged = page.getByRole('img', { name: 'Photo 1' });
  const left = async () => (await enlarged.boundingBox())?.x ?? 0;
  await enlarged.dblclick();
  await expect.poll(left).toBeLessThan(-140);
  await page.mouse.down();
  await page.mouse.move(345, 422, { steps: 5 });
  await page.mouse.up();
  await expect.poll(left).toBeGreaterThan(-10);
  await press('Back');
  await press('Close');
  await page.getByText('$12,480.55').waitFor();
  await press('AI assistant');
  await page.getByRole('table').getByText('$12,480.55').waitFor();
  await answers.nth(1).waitFor();

  await press('History chats');
  await press('More: What is leverage?');
  await press('Delete');
  await page.getByText('Are you sure you want to delete this chat?').waitFor();
  await press('Delete');
  await page.getByText('It’s empty here!').waitFor();
});
