/*
 * Presents the challenge to a customer who has not joined: a title, numbered steps, a card about
 * the instruments and two cards that set a text beside a picture. It keeps no state and takes no
 * props; what it shows comes from fixed lists of translation keys and from the translations behind
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/text/StyledText';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, fonts, ms } from '@/theme';

/**
 * The order here is the order on screen, since the number in front of a step is its index plus
 * one: the first key gets 1, the third gets 3. Each key is also the React key of its row.
 */
const steps = [
  'bonus_150_not_verified_unregistered_step_1',
  'bonus_150_not_verified_unregistered_step_2',
  'bonus_150_not_verified_unregistered_step_3',
] as const;

/**
 * These lines close the instruments card in this order. They go through StyledText instead of
 * AppText, with the days style as their base.
 */
const week = [
  'bonus_150_instruments_day_1',
  'bonus_150_instruments_day_2',
  'bonus_150_instruments_day_3',
  'bonus_150_instruments_day_4',
] as const;

/** What whoever has not joined yet can expect. */
export function Bonus150Intro() {
  const t = useAppTranslation();
  // A fragment, not a View, so that each block is a direct child of the screen's panel and gets
  // the panel's gap. Inside a wrapper the blocks would stand against each other without that
  // distance.
  return (
    <>
      <View style={styles.texts}>
        <AppText accessibilityRole="header" fontFamily="f24w500">
          {t('bonus_150_not_verified_unregistered_title')}
        </AppText>
        <AppText color="textSecondary" fontFamily="f16w400">
          {t('bonus_150_not_verified_unregistered_description')}
        </AppText>
      </View>
      <View style={styles.steps}>
        {steps.map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={styles.number}>
              <AppLocalImage icon="bonus_150_bg_steps" size={ms(48)} style={styles.behind} />
              <AppText color="white" fontFamily="f20w700">
                {index + 1}
              </AppText>
            </View>
            <AppText fontFamily="f16w400" style={styles.rest}>
              {t(step)}
            </AppText>
          </View>
        ))}
      </View>
      <View style={[styles.card, styles.gray]}>
        <AppLocalImage
          icon="bonus_150_instruments"
          resizeMode="contain"
          style={styles.centered}
          width={ms(310)}
          height={ms(148)}
        />
        <AppText fontFamily="f20w500">{t('bonus_150_instruments_title')}</AppText>
        <AppText color="textSecondary">{t('bonus_150_instruments_description')}</AppText>
        {week.map((days) => (
          <StyledText key={days} styles={styles.days} text={t(days)} />
        ))}
      </View>
      <View style={[styles.beside, styles.dark]}>
        <View style={styles.besideText}>
          <AppText color="white" fontFamily="f20w500">
            {t('bonus_150_boost_your_balance_title')}
          </AppText>
          <AppText color="white">{t('bonus_150_boost_your_balance_description')}</AppText>
        </View>
        <AppLocalImage icon="bonuse_150_boosters" scale={3} />
      </View>
      <View style={[styles.beside, styles.light]}>
        <AppLocalImage icon="bonus_150_learn" scale={3} />
        <View style={styles.besideText}>
          <AppText fontFamily="f20w500">{t('bonus_150_learn_and_profi_title')}</AppText>
          <AppText color="textSecondary">{t('bonus_150_learn_and_profi_description')}</AppText>
        </View>
      </View>
    </>
  );
}

/**
 * The number box and its background picture are both ms(48); the picture is taken out of the
 * layout by its absolute position and rendered before the digit, so the digit is centred on top of
 * it. Using start instead of left keeps this right in right-to-left languages. In the beside cards
 * the picture stands on the bottom edge and is cut off by the rounded corners, while besideText
 * centres itself and takes the remaining width.
 */
const styles = StyleSheet.create({
  texts: { gap: ms(8) },
  steps: { gap: ms(12) },
  step: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  number: { width: ms(48), height: ms(48), alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute', top: 0, start: 0 },
  rest: { flex: 1 },
  card: { padding: ms(16), gap: ms(8), borderRadius: ms(16) },
  centered: { alignSelf: 'center' },
  days: { ...fonts.f16w400, color: appTheme.colors.gray700 },
  gray: { backgroundColor: appTheme.color('gray300') },
  beside: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: ms(16),
    borderRadius: ms(16),
    overflow: 'hidden',
  },
  besideText: { flex: 1, alignSelf: 'center', gap: ms(8), paddingVertical: ms(16) },
  dark: { backgroundColor: appTheme.color('textPrimary') },
  light: { backgroundColor: appTheme.color('primary100') },
});
