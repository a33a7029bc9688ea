/*
 * Explains what deleting the account involves and opens an email to customer care to ask for it.
 * Nothing is deleted from here: the button in the footer and the address within the text both
 * start the same prepared email. The paragraphs and headings share one base look, which each use
 * may override through its props.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { textPress } from '@/components/text/pressByEnter';
import { useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, type AppTextProps, ms, ReactText } from '@/theme';
import { sendEmail } from '@/utils/urls';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DeleteAccountConfirmationScreen: undefined;
  }
}

/**
 * Read once when the module loads, so the address in the text and the recipient of the email are
 * the same.
 */
const { customerCareEmail } = settings;

/**
 * The body stays empty because the customer has to write it: the text on the screen lists what to
 * include. It needs nothing from the component, so it can be shared as one constant function.
 */
const requestDeletion = () =>
  sendEmail({ to: customerCareEmail, subject: 'Delete my Velmora account', body: '' });

// Phones go by the text itself.
const english = { dir: 'ltr' } as ViewProps;

/**
 * The base look of all the text here. `as const` keeps the values as literals; widened to plain
 * strings they would no longer fit the colour and font names that the text components accept.
 */
const look = { color: 'gray700', fontFamily: 'f16w400', textAlign: 'left' } as const;

/**
 * The props of the caller are spread after the base look and so win over it: a paragraph with
 * `color="textNegative"` loses gray700 but keeps f16w400. `text` is taken out first and becomes
 * the content.
 */
const Paragraph = ({ text, ...props }: AppTextProps & { text: string }) => (
  <AppText {...look} {...props}>
    {text}
  </AppText>
);

/**
 * Overrides in two steps: f16w700 replaces the f16w400 of the paragraph, and the first heading on
 * the screen replaces that in turn with f20w700. The role lets screen readers announce it as a
 * heading.
 */
const Heading = (props: AppTextProps & { text: string }) => (
  <Paragraph accessibilityRole="header" fontFamily="f16w700" {...props} />
);

/** What deleting the account means, and how to ask for it. The text is English in every language. */
export function DeleteAccountConfirmationScreen() {
  // Translates only the title and the footer button. The English text below is therefore wrapped
  // in a view with a fixed left-to-right direction, or in Arabic its punctuation could land on the
  // wrong side. The explicit `{' '}` pieces around the address are needed because JSX drops spaces
  // at line breaks.
  const t = useAppTranslation();
  return (
    <FormScreen
      title={t('profileDeleteAccount')}
      footer={
        <PrimaryButton
          onPress={requestDeletion}
          title={t('profileSendDeleteRequest')}
          type="secondary"
        />
      }
    >
      <View {...english} style={styles.text}>
        <Heading
          fontFamily="f20w700"
          text="Are you sure you want to delete your Velmora account?"
        />
        <Paragraph
          color="textNegative"
          text="This action cannot be undone and applies to all Velmora services."
        />
        <Paragraph text="Deleting your account removes all your personal information, statistics and access to trader data within Velmora services." />

        <View style={styles.list}>
          <Paragraph text="Before we can delete your account, your profile must have:" />
          <Paragraph text="1. No open orders" />
          <Paragraph text="2. Empty balance" />
        </View>
        <Paragraph text="If your balance is above 1 EUR, 1 USD or the equivalent in another currency, or above the minimum that a payment method can withdraw, withdraw the money first." />
        <Paragraph text="If your balance is below 1 EUR, 1 USD or the equivalent in another currency, or below that minimum, we need your written consent to lose the remaining funds." />

        <Heading text="To request account deletion, please follow these steps:" />
        <View style={styles.list}>
          <Paragraph text="1. Review your profile details across all Velmora services" />
          <AppText {...look}>
            2. Email{' '}
            <ReactText {...look} color="textLink" role="link" {...textPress(requestDeletion)}>
              {customerCareEmail}
            </ReactText>{' '}
            with:
          </AppText>
          <Paragraph style={styles.item} text="Approximate registration date" />
          <Paragraph style={styles.item} text="Reason for deletion" />
          <Paragraph style={styles.item} text="Selfie with ID or passport" />
        </View>
        <Paragraph text="If you have funds that you do not wish to withdraw, include this statement in your email:" />
        <Paragraph
          fontFamily="f16w500"
          text="“I agree to delete my account. I acknowledge the loss of my funds and other investments in Velmora services, and I have no complaints.”"
        />
      </View>
    </FormScreen>
  );
}

/**
 * The gaps replace margins on the single paragraphs: 16 between blocks, 8 within a list. The extra
 * indent marks the three things to send as belonging to step 2.
 */
const styles = StyleSheet.create({
  text: { gap: ms(16) },
  list: { gap: ms(8) },
  item: { marginStart: ms(24) },
});
