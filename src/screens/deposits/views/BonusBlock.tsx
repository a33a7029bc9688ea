import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppSwitch } from '@/components/selection/AppSwitch';
import type { DepositBonusWidget } from '@/core/api/types';
import { DEPOSIT_BONUS_TERMS_URL } from '@/core/links/appSharedUrls';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { openLink } from '@/utils/urls';
import type { BonusOffer } from '../BonusOffer';
import { BonusTiers } from './BonusTiers';
import { PromoCodeRow } from './PromoCodeRow';

function explain({ isIncreasedPercentage, bonusPercent, bonusConditions }: DepositBonusWidget) {
  const message = isIncreasedPercentage
    ? translate('depositBonusExplain', { percent: bonusPercent })
    : translate('depositRegularBonusExplain', {
        percent: bonusConditions?.bonusPercentAfter ?? bonusPercent ?? '50',
      });
  emitter.emit('showBottomSheetAlertData', {
    eventName: 'bottomsheet_hint_gift_change_target',
    title: translate('bonus'),
    message,
    buttons: [
      {
        title: translate('seeAllDetails'),
        type: 'secondary',
        onPress: () => openLink(DEPOSIT_BONUS_TERMS_URL),
      },
      { title: translate('sharedOkay') },
    ],
  });
}

interface BonusBlockProps {
  offer: BonusOffer;
  data: DepositBonusWidget;
  isEnabled: boolean;
  onToggle: (isEnabled: boolean) => void;
  isHighlighted?: boolean;
  /** What the bonus comes to. */
  children?: ReactNode;
}

/** Offers the bonus on a deposit, with what it depends on. */
export const BonusBlock = observer(function BonusBlock({
  offer,
  data,
  isEnabled,
  onToggle,
  isHighlighted = false,
  children,
}: BonusBlockProps) {
  const t = useAppTranslation();
  const { isIncreasedPercentage, bonusPercent } = data;
  const title = isIncreasedPercentage
    ? t('getBonusWithPercent', { percent: bonusPercent })
    : t('getBonus');

  return (
    <View style={[styles.block, isHighlighted && styles.highlighted]}>
      <View style={styles.header}>
        <AppTouchable hitSlop={ms(8)} onPress={() => explain(data)} style={styles.title}>
          {isIncreasedPercentage && <IconView icon="ic_fire" size={ms(24)} />}
          <AppText fontFamily="f16w500" style={styles.text}>
            {title}
          </AppText>
          <IconView icon="ic_question_mark_circle" size={ms(20)} color={appTheme.colors.gray500} />
        </AppTouchable>
        <AppTouchable
          accessibilityLabel={title}
          accessibilityRole="switch"
          aria-checked={isEnabled}
          hitSlop={ms(8)}
          onPress={() => onToggle(!isEnabled)}
        >
          <AppSwitch value={isEnabled} />
        </AppTouchable>
      </View>
      {children}
      <PromoCodeRow offer={offer} code={data.promoCode?.code} />
      {data.bonusConditions && (
        <BonusTiers conditions={data.bonusConditions} currency={data.currency} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    gap: ms(12),
    padding: ms(16),
    borderWidth: ms(1),
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray400,
  },
  highlighted: { borderColor: 'transparent', backgroundColor: appTheme.colors.primary100 },
  header: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  title: { flexDirection: 'row', alignItems: 'center', gap: ms(8), flex: 1 },
  text: { flexShrink: 1 },
});
