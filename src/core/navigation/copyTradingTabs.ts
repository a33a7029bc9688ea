/** The parts of the copy-trading tab, as its parameter `tab` names them. */
export const investorTab = 0;
export const traderTab = 1;
export const catalogueTab = 2;
