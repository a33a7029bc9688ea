/*
 * Shows a promo code in two forms, a box that copies it when pressed and a card that sets it
 * within a translated sentence. For the card, the translation is filled with a marker in place of
 * the code, `formatPromoCodeMessage` cuts the sentence there, and the real code is drawn between
 * the halves in its own weight. Both forms copy the bare code, without the words around it.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, ReactText } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import type { Bonus150ResultsInfo } from '../bonus150Api';
import { WidgetCard } from '../widget/WidgetParts';
import { formatPromoCodeMessage, promoCodeMarker } from './promoCodeMessage';

interface PromoCodeBoxProps {
  /**
   * The same string is shown, put into the accessibility label and copied.
   */
  code: string;
  /** The toast after a copy. */
  confirmation?: TranslationKey;
}

/** A code that a press copies. */
export const PromoCodeBox = ({ code, confirmation }: PromoCodeBoxProps) => (
  <AppTouchable
    accessibilityLabel={iconLabel('ic_copy', code)}
    onPress={() => copyToClipboard(code, confirmation)}
    style={styles.box}
  >
    <AppText fontFamily="f16w500" style={styles.code}>
      {code}
    </AppText>
    <IconView icon="ic_copy" size={ms(20)} color={appTheme.colors.brandDark} />
  </AppTouchable>
);

/** Offers the code for the next deposit, or says that it has been used. */
export function PromoCodeCard({ promoCode }: Pick<Bonus150ResultsInfo, 'promoCode'>) {
  const t = useAppTranslation();
  const code = promoCode?.value;
  // Without a code there is no card, so the lines below can read `promoCode` directly.
  if (!code) return null;
  // With the marker filled in, "Use CODE now. [Copy](url)" comes back as "Use ", " now. " and
  // "Copy". The address is dropped, as the label becomes a button that copies. A sentence without
  // a link gives no label, and so no button.
  const { beforePromoCode, afterPromoCode, linkText } = formatPromoCodeMessage(
    t(promoCode.isUsed ? 'bonus150_use_promocode_used' : 'bonus150_use_promocode', promoCodeMarker),
  );
  // `trimEnd` removes the space that stays behind where the link was cut from the end of the
  // sentence.
  return (
    <WidgetCard style={styles.card}>
      <View style={styles.message}>
        <AppText>
          {beforePromoCode}
          <ReactText fontFamily="f14w500">{code}</ReactText>
          {afterPromoCode.trimEnd()}
        </AppText>
        {linkText && (
          <AppTouchable hitSlop={ms(8)} onPress={() => copyToClipboard(code)}>
            <AppText color="brandDark" fontFamily="f14w500">
              {linkText}
            </AppText>
          </AppTouchable>
        )}
      </View>
      {promoCode.isUsed && (
        <AppText fontFamily="f12w500" style={styles.badge}>
          {t('bonus150_use_promocode_used_badge')}
        </AppText>
      )}
    </WidgetCard>
  );
}

/**
 * `flex: 1` on the code and on the message pushes the icon and the badge to the far edge. The
 * badge needs `overflow: 'hidden'` for its rounded corners to clip the text background on iOS.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    minHeight: ms(44),
    paddingHorizontal: ms(12),
    borderWidth: ms(1),
    borderRadius: ms(8),
    borderColor: appTheme.color('gray400'),
    backgroundColor: appTheme.color('gray200'),
  },
  code: { flex: 1 },
  card: { flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1, gap: ms(4) },
  badge: {
    paddingVertical: ms(4),
    paddingHorizontal: ms(8),
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: appTheme.color('gray300'),
  },
});
