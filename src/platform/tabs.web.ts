/** Marks the time of one customer on this device, or of nobody between two. */
const entry = 'signIn';

const readMark = () => localStorage.getItem(entry) ?? '';

let mark = '';
/** Every tab that belongs to the mark holds a lock of this name. */
const lockName = () => `signIn ${mark}`;
let holding: Promise<void> | undefined;
let release = () => {};

function holdMark() {
  release();
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  holding = new Promise((resolve) => {
    navigator.locks?.request(lockName(), { mode: 'shared' }, () => {
      resolve();
      return released;
    });
  });
}

/** This tab belongs to whoever is signed in now. */
export function joinTabs() {
  mark = readMark();
  holdMark();
  addEventListener('storage', leaveIfOvertaken);
  // A tab that the browser had put to sleep heard nothing.
  addEventListener('pageshow', leaveIfOvertaken);
  document.addEventListener('visibilitychange', leaveIfOvertaken);
}

export const tabs = {
  /** A customer comes or leaves: every other tab starts anew. */
  takeOver() {
    mark = crypto.randomUUID();
    localStorage.setItem(entry, mark);
    holdMark();
  },
  /** Another tab has done so: what this one knows is somebody's who has left. */
  isOvertaken: () => readMark() !== mark,
  /** Whether the present customer has the app open in another tab too. */
  async isOpenElsewhere() {
    if (!navigator.locks) return false;
    await holding;
    const { held = [] } = await navigator.locks.query();
    return held.filter(({ name }) => name === lockName()).length > 1;
  },
};

function leaveIfOvertaken() {
  if (!tabs.isOvertaken()) return;
  document.body.hidden = true;
  location.reload();
}
