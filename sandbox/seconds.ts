/** A time as the backend writes it: Unix seconds. */
export const seconds = (time: number) => String(Math.floor(time / 1000));
