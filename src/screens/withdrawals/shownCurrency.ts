/** The fixed-rate dollar looks like any other. */
export const shownCurrency = (currency: string) => (currency === 'USF' ? 'USD' : currency);
