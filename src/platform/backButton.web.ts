let handlers: (() => boolean)[] = [];
let goBack: () => boolean = () => false;

/** Hears the browser's back button, newest handler first; true keeps the press from the others. */
export function onBackPress(handler: () => boolean) {
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((item) => item !== handler);
  };
}

/** More than anybody goes back by without touching the page in between. */
const enough = 10;

const countSpareEntries = (): number => history.state?.spare ?? 0;

/**
 * What a press does when no handler takes it: true when the app went back by one screen.
 *
 * Spare history entries before the page keep the presses in the app; none stands for a screen. Browsers
 * skip all entries of a page that adds one by itself, so only what the customer does there brings them.
 */
export function setDefaultBack(action: () => boolean) {
  goBack = action;
  let spare = countSpareEntries();
  let { length } = history;
  let buried = 0;

  function addSpareEntry({ button }: MouseEvent) {
    // A mouse may have a back button too.
    if (button !== 0) return;
    // A payment page has left entries on top of the spare ones, and a press that meets one does nothing.
    if (history.length !== length) buried = spare;
    if (spare - buried >= enough) return;
    spare += 1;
    history.pushState({ spare }, '');
    length = history.length;
  }
  // Two fingers at once make no click, and a keyboard nothing else.
  addEventListener('pointerup', addSpareEntry, true);
  addEventListener('click', addSpareEntry, true);

  addEventListener('popstate', () => {
    const isForward = countSpareEntries() > spare;
    spare = countSpareEntries();
    if (isForward || handlers.some((handler) => handler()) || goBack()) return;
    // To the first entry of the app, and from there out of it.
    history.go(-spare || -1);
  });
}
