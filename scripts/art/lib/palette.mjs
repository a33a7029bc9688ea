export const palette = {
  ink: '#262119',
  gold: '#D0AB50',
  goldLight: '#E9D298',
  goldDark: '#B38344',
  sand: '#FCF9F1',
  cream: '#F8F0DD',
  azure: '#007AFF',
  azureLight: '#A1BAFF',
  azurePale: '#E4EAFF',
  mint: '#4ECEA4',
  mintPale: '#E6F5EF',
  mintDark: '#318267',
  coral: '#F15A54',
  coralPale: '#FCE7E7',
  white: '#FFFFFF',
};

/** Gradients for solid things, light first. */
export const metal = {
  gold: ['#FFE9A8', '#EFC558', '#C98F2C'],
  silver: ['#FFFFFF', '#D5D9E3', '#9AA1B2'],
  bronze: ['#FBD3AE', '#D98F57', '#9F5B2C'],
  graphite: ['#77798A', '#464754', '#26262F'],
  azure: ['#7DC0FF', '#2B8EFF', '#005EC5'],
  mint: ['#9DF0D2', '#4ECEA4', '#2F9876'],
  coral: ['#FF9E92', '#F15A54', '#B83A3E'],
  violet: ['#C8B4FF', '#8E73F0', '#5A3FBE'],
  orange: ['#FFD08A', '#FFA425', '#E2740A'],
};
