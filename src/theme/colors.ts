export const light = {
  primary100: '#F8F0DD',
  primary200: '#F1E1BB',
  primary300: '#E9D298',
  primary400: '#E2C376',
  primary500: '#DBB454',
  primary600: '#D0AB50',
  primary700: '#C5A24C',
  primary800: '#AF9043',

  azure100: '#E4EAFF',
  azure200: '#C5D4FF',
  azure300: '#A1BAFF',
  azure400: '#729DFF',
  azure500: '#007AFF',
  azure600: '#006DE4',
  azure700: '#005EC5',
  azure800: '#004DA1',

  eucalyptus100: '#E6F5EF',
  eucalyptus200: '#CBECDF',
  eucalyptus300: '#ACE2CD',
  eucalyptus400: '#85D8B9',
  eucalyptus500: '#4ECEA4',
  eucalyptus600: '#45B892',
  eucalyptus700: '#3C9F7F',
  eucalyptus800: '#318267',

  fireOpal100: '#FCE7E7',
  fireOpal200: '#F9CDCC',
  fireOpal300: '#F6AFAD',
  fireOpal400: '#F38B88',
  fireOpal500: '#F15A54',
  fireOpal600: '#D7504B',
  fireOpal700: '#BA4541',
  fireOpal800: '#983835',

  gray100: '#FFFFFF',
  gray200: '#FAFAFA',
  gray300: '#F5F5F5',
  gray400: '#DFDEDE',
  gray500: '#B3B3B3',
  gray550: '#8D8D8D',
  gray600: '#666666',
  gray750: '#4A4A4A',
  gray700: '#262119',
  gray800: '#262119',

  orange100: '#FFF3E0',
  orange200: '#FFDFB1',
  orange300: '#FFCA7F',
  orange400: '#FFB54C',
  orange500: '#FFA425',
  orange700: '#FB8901',
  orange600: '#F57902',
  orange800: '#F57902',

  textPrimary: '#262119',
  textSecondary: '#666666',
  textTertiary: '#B3B3B3',
  textPrimaryInverse: '#FAFAFA',
  textSecondaryInverse: '#DFDEDE',
  textLink: '#007AFF',
  textLinkActive: '#004DA1',
  textNegative: '#F15A54',
  textSuccess: '#4ECEA4',
  textAttention: '#AF9043',

  backgroundPrimary: '#FFFFFF',
  backgroundBottomSheet: '#FFFFFF',
  backgroundCard: '#f5f5f5',
  backgroundTabBar: '#F5F5F5',
  backgroundContest: '#FEFAF0',
  backgroundHeaderContest: '#FEFCF2',

  darkM700: '#8A6534',
  brandS050: '#FCF9F1',
  brandDark: '#B38344',
  m200: '#E3D6CA',
  blue: '#5AA2F2',
  black: 'black',
  darkBlue: '#20333E',
  clear: 'transparent',
  white: 'white',
  'Brand Dark/M100': '#F1EBE6',
  'brand-dark/bronze-600': '#A0753C',
};

export type ColorName = keyof typeof light;
export type ThemeName = 'light' | 'dark';

export const dark: Record<ColorName, string> = { ...light };

export const colors: Record<ThemeName, Record<ColorName, string>> = { light, dark };

const sixHexDigits = /^#?([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;

/** Takes only six-digit colours; any other text gives opaque black. */
export function toRgba(color: string, alpha: number) {
  const channels = sixHexDigits.exec(color)?.slice(1);
  if (!channels) return 'rgba(0, 0, 0, 1)';
  return `rgba(${channels.map((channel) => Number.parseInt(channel, 16)).join(', ')}, ${alpha})`;
}
