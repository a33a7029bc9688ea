import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { FittingText } from '@/components/text/FittingText';
import { BONUS_111_PROMO_URL } from '@/core/links/appSharedUrls';
import { emitter } from '@/core/navigation/emitter';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { openLink } from '@/utils/urls';
import { BonusTimeRemainView } from './BonusTimeRemainView';
import type { BonusWidgetStore } from './BonusWidgetStore';

/** An amount in dollars; one that the backend leaves out is none. */
export const dollars = (amount?: string) => formatCurrency(amount || '0');

interface BonusVerticalTitleValueProps {
  title: string;
  value: string;
}

export const BonusVerticalTitleValue = ({ title, value }: BonusVerticalTitleValueProps) => (
  <View style={styles.half}>
    <AppText color="textSecondary">{title}</AppText>
    <FittingText fontFamily="f20w500">{value}</FittingText>
  </View>
);

/** Two values beside each other. */
export const BonusRow = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{children}</View>
);

/** Closes the bonus for good, once the customer has confirmed it. */
export function Bonus111WidgetCloseButton({ onConfirmPress }: { onConfirmPress: () => void }) {
  const t = useAppTranslation();
  const ask = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: t('bonus150_close_bonus111_confirm_title'),
      message: t('bonus150_close_bonus111_confirm_message'),
      buttons: [
        { title: t('cancel'), type: 'secondary' },
        { title: t('bonus150_close_forever'), onPress: onConfirmPress },
      ],
    });
  return (
    <AppTouchable
      accessibilityLabel={iconLabel('ic_alert_close', t('bonus111Title'))}
      onPress={ask}
      style={styles.corner}
    >
      <View style={[styles.circle, { backgroundColor: appTheme.color('gray400') }]}>
        <IconView icon="ic_alert_close" size={ms(10)} color={appTheme.colors.gray600} />
      </View>
    </AppTouchable>
  );
}

interface BonusCardHeaderProps {
  store: BonusWidgetStore;
  /** The close button takes the corner. */
  isClosable?: boolean;
}

/** The name of the bonus beside its end. */
export function BonusCardHeader({ store, isClosable = true }: BonusCardHeaderProps) {
  const t = useAppTranslation();
  return (
    <>
      <View style={[styles.header, isClosable && styles.besideClose]}>
        <AppText accessibilityRole="header" fontFamily="f18w500">
          {t('bonus111Title')}
        </AppText>
        <BonusTimeRemainView store={store} />
      </View>
      {isClosable && <Bonus111WidgetCloseButton onConfirmPress={store.closeBonus} />}
    </>
  );
}

/** A caption with its value at the end of the line. */
export const BonusLine = ({ title, value }: { title: string; value: ReactNode }) => (
  <View style={styles.line}>
    <AppText color="textSecondary" style={styles.caption}>
      {title}
    </AppText>
    <AppText fontFamily="f14w500">{value}</AppText>
  </View>
);

export function BonusLearnMoreLink() {
  const t = useAppTranslation();
  return (
    <AppTouchable
      accessibilityRole="link"
      hitSlop={ms(8)}
      onPress={() => openLink(BONUS_111_PROMO_URL)}
      style={styles.link}
    >
      <AppText color="textLink" textAlign="center">
        {t('learnMoreAboutBonus')}
      </AppText>
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ms(16) },
  half: { flex: 1, gap: ms(4) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: ms(8),
    rowGap: ms(4),
  },
  besideClose: { marginEnd: ms(16) },
  // The touch target reaches beyond the corner of the card.
  corner: {
    position: 'absolute',
    top: -ms(8),
    end: -ms(8),
    width: ms(32),
    height: ms(32),
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: ms(20),
    height: ms(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(10),
  },
  line: { flexDirection: 'row', gap: ms(12) },
  caption: { flex: 1 },
  link: { alignSelf: 'center' },
});
