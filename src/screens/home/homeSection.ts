import { ms } from '@/theme';

/** For what begins with a section header, which keeps its own distance from the card above. */
export const homeSection = { marginTop: -ms(16) };
