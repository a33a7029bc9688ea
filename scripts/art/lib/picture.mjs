/** Entry of a picture table: its size in pixels and what it shows. */
export const picture = (width, height, draw) => ({ width, height, draw });
