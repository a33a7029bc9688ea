import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { ms } from './ms';
import { sizes } from './sizes';

/** Built once at start: spacing styles are named by their side and design size. */
export const commonStyles = StyleSheet.create({
  mb4: { marginBottom: ms(4) },
  mb8: { marginBottom: ms(8) },
  mb12: { marginBottom: ms(12) },
  mb16: { marginBottom: ms(16) },
  mb20: { marginBottom: ms(20) },
  mb24: { marginBottom: ms(24) },
  mb32: { marginBottom: ms(32) },
  mt4: { marginTop: ms(4) },
  mt8: { marginTop: ms(8) },
  mt12: { marginTop: ms(12) },
  mt14: { marginTop: ms(14) },
  mt16: { marginTop: ms(16) },
  mt20: { marginTop: ms(20) },
  mt24: { marginTop: ms(24) },
  mt32: { marginTop: ms(32) },
  ms4: { marginStart: ms(4) },
  ms6: { marginStart: ms(6) },
  ms8: { marginStart: ms(8) },
  ms12: { marginStart: ms(12) },
  ms16: { marginStart: ms(16) },
  ms32: { marginStart: ms(32) },
  me4: { marginEnd: ms(4) },
  me8: { marginEnd: ms(8) },
  me12: { marginEnd: ms(12) },
  me32: { marginEnd: ms(32) },
  mv8: { marginVertical: ms(8) },
  mv12: { marginVertical: ms(12) },
  mv14: { marginVertical: ms(14) },
  mv16: { marginVertical: ms(16) },
  mh8: { marginHorizontal: ms(8) },
  mh16: { marginHorizontal: ms(16) },
  ph16: { paddingHorizontal: ms(16) },
  ph32: { paddingHorizontal: ms(32) },
  pb8: { paddingBottom: ms(8) },
  pb16: { paddingBottom: ms(16) },
  pt24: { paddingTop: ms(24) },
  gap12: { gap: ms(12) },

  flexOne: { flex: 1 },
  flexHalf: { flex: 0.5 },
  flexRow: { flexDirection: 'row' },
  rowCenter: { flexDirection: 'row', alignItems: 'center' },
  alignCenter: { alignItems: 'center' },
  alignEnd: { alignItems: 'flex-end' },
  selfCenter: { alignSelf: 'center' },
  baseListContentContainer: {
    paddingTop: ms(16),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom,
  },
  // The app's faces have no slanted letters. A browser slants them; a phone would take its own face.
  italic: Platform.OS === 'web' ? { fontStyle: 'italic' } : {},
  ttu: { textTransform: 'uppercase' },
  shadowTransparent: { shadowColor: 'transparent' },
  noShadow: { shadowColor: 'transparent', shadowOpacity: 0 },
  zIndex100: { zIndex: 100 },
  transparentBG: { backgroundColor: 'transparent' },
});

/** Shows nothing outside. A browser can't scroll there either when something in it takes the focus. */
export const clipped = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' } as ViewStyle;
