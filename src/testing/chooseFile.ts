import { expect, vi } from 'vitest';

// The browser's own chooser would open, and count as left before the test can answer.
HTMLInputElement.prototype.dispatchEvent = function (event) {
  const isChooser = this.type === 'file' && event.type === 'click';
  return isChooser || EventTarget.prototype.dispatchEvent.call(this, event);
};

/** Answers the browser's file chooser; without a file the customer leaves it. */
export async function chooseFile(file?: File) {
  const input = await vi.waitFor(() => {
    const found = document.querySelector<HTMLInputElement>('input[type=file]');
    expect(found).not.toBeNull();
    return found as HTMLInputElement;
  });
  const chosen = new DataTransfer();
  if (file) chosen.items.add(file);
  input.files = chosen.files;
  input.dispatchEvent(new Event(file ? 'change' : 'cancel'));
  if (!file) input.remove();
}

/** A picture of plain colour; `padding` bytes after its end make the file larger. */
export async function picture(
  name: string,
  { type = 'image/jpeg', width = 40, height = 30, padding = 0 } = {},
) {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  if (context) {
    context.fillStyle = 'gold';
    context.fillRect(0, 0, width, height);
  }
  const blob = await canvas.convertToBlob({ type });
  return new File([blob, new Uint8Array(padding)], name, { type });
}
