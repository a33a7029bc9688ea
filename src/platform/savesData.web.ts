/** Whether only what is asked for may be fetched. Some browsers can't tell. */
export const savesData = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
