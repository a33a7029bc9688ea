/** Whether only what is asked for may be fetched. A phone has all of the app. */
export const savesData = () => false;
