import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { AppText, appTheme, ms } from '@/theme';
import type { BonusOffer } from '../BonusOffer';
import { PromoCodeForm } from './PromoCodeForm';

interface PromoCodeRowProps {
  offer: BonusOffer;
  /** The one that applies to the next deposit. */
  code?: string;
}

/** Takes a promo code, or shows the one that was taken. */
export const PromoCodeRow = memo(function PromoCodeRow({ offer, code }: PromoCodeRowProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);

  async function askToDelete() {
    const pressed = await alert.alert({
      title: t('promoCodeDeleteTitle'),
      buttons: [
        { text: t('yes'), style: 'destructive', id: 'yes' },
        { text: t('no'), style: 'cancel', id: 'no' },
      ],
    });
    if (pressed === 'yes') offer.deletePromoCode();
  }

  return (
    <>
      {code ? (
        <AppTouchable
          accessibilityLabel={iconLabel('ic_trash', `${t('promoCodeSheetTitle')} ${code}`)}
          hitSlop={ms(8)}
          onPress={askToDelete}
          style={styles.row}
        >
          <AppText style={styles.text}>{t('promoCodeSheetTitle')}</AppText>
          <AppText fontFamily="f14w500">{code}</AppText>
          <IconView icon="ic_alert_close" size={ms(12)} color={appTheme.colors.gray600} />
        </AppTouchable>
      ) : (
        <AppTouchable hitSlop={ms(8)} onPress={() => sheet.current?.present()} style={styles.row}>
          <AppText style={styles.text}>{t('iHavePromoCode')}</AppText>
          <IconView icon="ic_arrow_right" size={ms(20)} color={appTheme.colors.gray600} />
        </AppTouchable>
      )}
      <AppAutoHeightBottomSheet ref={sheet} title={t('sePromoCodeTitle')}>
        <PromoCodeForm offer={offer} onDone={() => sheet.current?.dismiss()} />
      </AppAutoHeightBottomSheet>
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  text: { flex: 1 },
});
