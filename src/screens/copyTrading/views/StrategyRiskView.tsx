import { StyleSheet, View } from 'react-native';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';
import type { StrategyRisk } from '../types';

const looks: Partial<Record<StrategyRisk, { text: ColorName; background: ColorName }>> = {
  PASR_MEDIUM: { text: 'orange800', background: 'orange100' },
  PASR_HIGH: { text: 'fireOpal600', background: 'fireOpal100' },
};

export function StrategyRiskView({ risk }: { risk?: StrategyRisk }) {
  if (!risk || risk === 'PASR_INVALID') return null;
  const { text, background } = looks[risk] ?? {
    text: 'eucalyptus700',
    background: 'eucalyptus100',
  };
  return (
    <View style={[styles.badge, { backgroundColor: appTheme.color(background) }]}>
      <AppText color={text} fontFamily="f12w500" numberOfLines={1}>
        {translateText(risk)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    height: ms(22),
    justifyContent: 'center',
    paddingHorizontal: ms(8),
    borderRadius: ms(11),
  },
});
