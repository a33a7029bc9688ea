import { StyleSheet, View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import type { TradeAccount } from '@/core/trading/types';
import { IconView } from '@/icons/IconView';
import { formatLtrRange } from '@/localization/direction';
import { hasTranslation, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';

const toDay = (seconds: string | number) => formatSeconds(seconds, 'MMM dd');

/** Until when the account can be used, and whether it takes orders. Most accounts need no such line. */
export function TradeAccountStateLine({ account }: { account: TradeAccount }) {
  const t = useAppTranslation();
  const { state, demoContestInfo, bonusInfo } = account;
  const term = demoContestInfo ?? bonusInfo;
  const isActive = state === 'ACCOUNT_STATE_ACTIVE';
  if (isActive && !term) return null;

  const isOver = term && Number(term.endsTs) * 1000 < Date.now();
  return (
    <>
      <View style={styles.line}>
        <AppText
          color={state === 'ACCOUNT_STATE_DISABLED' ? 'gray600' : 'textAttention'}
          fontFamily="f12w400"
          style={styles.state}
        >
          {!isActive && hasTranslation(state) ? t(state) : ''}
        </AppText>
        {term && (
          <>
            <IconView
              icon="ic_clock_filled"
              size={ms(16)}
              color={appTheme.color(isOver ? 'fireOpal500' : 'gray600')}
            />
            {!demoContestInfo && (
              <AppText color="gray600" fontFamily="f12w400">
                {t('available_until')}
              </AppText>
            )}
            <AppText fontFamily="f12w400">
              {demoContestInfo
                ? formatLtrRange(toDay(demoContestInfo.startsTs), toDay(demoContestInfo.endsTs))
                : toDay(term.endsTs)}
            </AppText>
          </>
        )}
      </View>
      <AppDivider color="gray400" style={styles.rule} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(4), minHeight: ms(20) },
  state: { flex: 1 },
  rule: { height: StyleSheet.hairlineWidth, marginVertical: ms(12) },
});
