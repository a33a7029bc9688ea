export const ramadanColors = { mint: '#E6F5EF', night: '#01191B', teal: '#167577' };
