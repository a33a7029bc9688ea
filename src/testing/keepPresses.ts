/**
 * For the page of a test. A click first scrolls to its target, and the field before it had its text
 * selected: a busy machine tells of that only while the button is already down, where it would end the
 * press.
 */
export function keepPresses() {
  let isPressing = false;
  const note = (isBeginning: boolean) => () => {
    isPressing = isBeginning;
  };
  window.addEventListener('mousedown', note(true), true);
  window.addEventListener('mousemove', note(false), true);
  window.addEventListener('mouseup', note(false), true);
  const hide = (event: Event) => isPressing && event.stopImmediatePropagation();
  for (const late of ['scroll', 'select', 'selectionchange']) {
    window.addEventListener(late, hide, true);
  }
}
