import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, type ColorName, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import type { BonusWidgetStore } from './BonusWidgetStore';
import { bonusTimeLeft } from './bonusTimeLeft';

/** When the bonus ends, or that it has. */
export const BonusTimeRemainView = observer(function BonusTimeRemainView({
  store,
}: {
  store: BonusWidgetStore;
}) {
  const t = useAppTranslation();
  const { status, account, widgetCloseInfo, profitStatistics } = store.info ?? {};
  const end = Number(account?.closingAt || widgetCloseInfo?.closeTs);
  if (!end) return null;

  const withClock = (color: ColorName, text: string) => (
    <View style={styles.line}>
      <IconView icon="ic_clock_filled" size={ms(16)} color={appTheme.color(color)} />
      <AppMarkdownText fontFamily="f12w400" text={text} textAlign="auto" />
    </View>
  );

  if (!status?.includes('CLOSED')) {
    const time = bonusTimeLeft(end);
    return time ? withClock('primary500', t('bonusEndsIn', { time })) : null;
  }
  if (profitStatistics?.totalProfit) return withClock('fireOpal500', t('bonusEnded'));
  return (
    <AppMarkdownText
      fontFamily="f12w400"
      text={t('bonus_111_end_display', { date: formatSeconds(end, 'MMMM dd, yyyy') })}
      textAlign={textAlignEnd()}
      style={styles.date}
    />
  );
});

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: ms(4) },
  date: { flexShrink: 1 },
});
