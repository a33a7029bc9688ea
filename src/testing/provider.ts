import { vi } from 'vitest';

/** Presses a button on the sign-in page that a provider opens next; "close" closes the page. */
export function answerProvider(button: string) {
  const open = window.open.bind(window);
  vi.spyOn(window, 'open').mockImplementationOnce((...where) => {
    const opened = open(...where);
    const timer = setInterval(() => {
      const buttons = [...(opened?.document.querySelectorAll('button') ?? [])];
      const wanted = buttons.find((item) => (item.ariaLabel ?? item.textContent) === button);
      if (!wanted && button !== 'close') return;
      clearInterval(timer);
      if (wanted) wanted.click();
      else opened?.close();
    }, 50);
    return opened;
  });
}
