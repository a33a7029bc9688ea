/*
 * Offers the button that joins the challenge, with a notice above it when registration is closed
 * or the account is not verified. A press runs join inside withStepUp; after a successful outcome
 * a bottom sheet announces the first instrument. That sheet is sent through the emitter, so this
 * component does not render it itself.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomBar } from '@/components/screen/BottomBar';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { StyledText } from '@/components/text/StyledText';
import { withStepUp } from '@/core/api/stepUp';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, fonts, ms } from '@/theme';
import { bonus150Store } from '../Bonus150Store';

/** Tells what is traded first. */
function showChallengeStarts() {
  // The || also replaces an empty title with the dash, which ?? would let through.
  const instrument = bonus150Store.days[0]?.instruments?.title || '—';
  // Just the part before the first blank line is used: a text of two paragraphs loses its second.
  // A text without a blank line is kept whole.
  const [message] = translate(
    bonus150Store.accountDetails
      ? 'bonus150_challenge_starts_message'
      : 'bonus150_challenge_starts_soon',
  ).split('\n\n');
  // This runs outside a component, so it uses translate instead of the hook. The _(fw:600)[…]
  // around the instrument is markup for StyledText, not text to be read.
  emitter.emit('showBottomSheetAlertData', {
    icon: 'velmora',
    imageStyle: { width: ms(180), height: ms(180) },
    view: (
      <View style={styles.starts}>
        <AppText accessibilityRole="header" fontFamily="f20w500" textAlign="center">
          {translate('bonus150_challenge_starts_title')}
        </AppText>
        <AppText color="textSecondary" fontFamily="f16w400" textAlign="center">
          {message}
        </AppText>
        <StyledText
          styles={styles.instrument}
          text={`${translate('bonus150_todays_instrument')}${translate('colon')}_(fw:600)[${instrument}]`}
        />
      </View>
    ),
    buttons: [{ title: translate('bonus150_challenge_start_trade') }],
  });
}

/** The way into the challenge, or what still stands in it. */
export const StartBar = observer(function StartBar() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { model, isRegistrationClosed, isJoining } = bonus150Store;
  // A missing model or participant counts as not verified, so the button stays disabled until the
  // store says otherwise.
  const isVerified = model?.participant?.isVerified === true;

  // The sheet appears only when the outcome is exactly true; another truthy value does not count.
  // The outcome is returned because withStepUp receives this function and needs its result.
  async function join() {
    const outcome = await bonus150Store.join();
    if (outcome === true) showChallengeStarts();
    return outcome;
  }

  // Leaves this screen first, so that going back from the profile does not lead to it again.
  function openProfile() {
    navigation.goBack();
    navigation.navigate('ProfileScreen');
  }

  // The two notices exclude each other: once registration is closed, the request to verify
  // disappears, as verifying would no longer open the way in.
  return (
    <BottomBar>
      {isRegistrationClosed && (
        <AppText color="textSecondary" textAlign="center">
          {t('bonus150_registration_closed_unverified')}
        </AppText>
      )}
      {!isVerified && !isRegistrationClosed && (
        <AppMarkdownText onLinkPress={openProfile} text={t('bonus150_need_verify_account')} />
      )}
      <PrimaryButton
        disabled={!isVerified}
        isLoading={isJoining}
        onPress={() => withStepUp(join)}
        title={t('bonus150_start_bonus')}
      />
    </BottomBar>
  );
});

/**
 * The instrument line gets its base font and colour here, since StyledText takes a style object
 * and not the font props of AppText.
 */
const styles = StyleSheet.create({
  starts: { gap: ms(8), marginHorizontal: ms(16), marginBottom: ms(24) },
  instrument: { ...fonts.f16w400, color: appTheme.colors.textPrimary, textAlign: 'center' },
});
