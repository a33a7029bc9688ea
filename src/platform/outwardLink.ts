/** What a page may hand to the system: by other addresses it could start anything on a phone. */
export const isOutwardLink = (url: string) => /^(https?|mailto|tel):/i.test(url);
