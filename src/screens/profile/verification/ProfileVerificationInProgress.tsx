import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { commonStyles } from '@/theme';
import type { VerificationRequestReply } from '../profileApi';
import { ProfileDisclaimerView } from '../views/ProfileDisclaimerView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ProfileVerificationInProgress: VerificationRequestReply;
  }
}

/** Confirms a verification request that was just sent. */
export function ProfileVerificationInProgress() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { numberInLine, responseTime } = useRouteParams<'ProfileVerificationInProgress'>();
  return (
    <FormScreen
      hideBack
      title={t('profileVerificationTitle')}
      footer={
        <>
          <PrimaryButton onPress={() => navigation.popToTop()} title={t('profileGoToProfile')} />
          <ProfileDisclaimerView />
        </>
      }
    >
      <IconView icon="illustration_verification" scale={3} style={commonStyles.selfCenter} />
      <AppMarkdownText
        fontFamily="f16w400"
        style={commonStyles.mt24}
        text={t('verificationInProgressDescription', { numberInLine, responseTime })}
      />
    </FormScreen>
  );
}
