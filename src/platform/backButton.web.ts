let handlers: (() => boolean)[] = [];
let goBack: () => boolean = () => false;

/** Hears the browser's back button, newest handler first; true keeps the press from the others. */
export function onBackPress(handler: () => boolean) {
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter((item) => item !== handler);
  };
}

// One spare history entry stands before the page, so that a press on "back" stays in the app.
const keepSpareEntry = () => history.pushState({ spare: true }, '');

/** What a press does when no handler takes it: true when the app went back by one screen. */
export function setDefaultBack(action: () => boolean) {
  goBack = action;
  keepSpareEntry();
  addEventListener('popstate', () => {
    if (handlers.some((handler) => handler()) || goBack()) keepSpareEntry();
    else history.back();
  });
}
