import { expect, it } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { openCropper } from '@/core/files/photoPicker';
import { shownCropper } from '@/platform/cropper';
import { render } from '@/testing/render';
import { CropperHost } from './CropperHost';

/** Red, green and blue side by side, each 100 pixels wide. */
async function stripes() {
  const canvas = new OffscreenCanvas(300, 100);
  const context = canvas.getContext('2d');
  for (const [index, color] of ['red', 'lime', 'blue'].entries()) {
    if (context) context.fillStyle = color;
    context?.fillRect(index * 100, 0, 100, 100);
  }
  return URL.createObjectURL(await canvas.convertToBlob());
}

async function centreOf(uri?: string) {
  const image = await createImageBitmap(await (await fetch(uri ?? '')).blob());
  const canvas = new OffscreenCanvas(image.width, image.height);
  const context = canvas.getContext('2d');
  context?.drawImage(image, 0, 0);
  const [red = 0, green = 0, blue = 0] =
    context?.getImageData(image.width / 2, image.height / 2, 1, 1).data ?? [];
  return { width: image.width, height: image.height, isBlue: blue > 200 && red + green < 50 };
}

const dialog = page.getByRole('dialog');

const drag = () =>
  userEvent.dragAndDrop(dialog, dialog, {
    sourcePosition: { x: 380, y: 300 },
    targetPosition: { x: 5, y: 300 },
    steps: 10,
  });

it.each([
  ['a finger', drag],
  ['keys', () => userEvent.keyboard('{ArrowLeft>30/}')],
])('cuts out what the customer moved under the window by %s', async (_, move) => {
  render(<CropperHost />);
  const cropped = openCropper(await stripes());
  const choose = page.getByRole('button', { name: 'Choose' });
  await expect.element(choose).toBeEnabled();
  await move();
  await choose.click();
  expect(await centreOf(await cropped)).toEqual({ width: 1000, height: 1000, isBlue: true });
  await expect.element(dialog).not.toBeInTheDocument();
});

it('keeps the next picture open when the one before it ends late', async () => {
  const first = openCropper('first');
  const late = shownCropper.open;
  openCropper('second');
  expect(await first).toBeUndefined();
  late?.close('cropped');
  expect(shownCropper.open?.uri).toBe('second');
  shownCropper.open?.close();
});

it('gives nothing for a cancelled or broken picture', async () => {
  render(<CropperHost />);
  let cropped = openCropper(await stripes());
  await expect.element(dialog).toBeVisible();
  await userEvent.keyboard('{Escape}');
  expect(await cropped).toBeUndefined();

  cropped = openCropper('data:image/png;base64,AAAA');
  expect(await cropped).toBeUndefined();
});
