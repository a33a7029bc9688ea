import './fonts.css';

/** The browser fetches each face when a letter of it is drawn. */
export async function loadFonts(): Promise<void> {}
