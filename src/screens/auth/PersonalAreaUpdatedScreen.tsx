import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppNavigation, useRouteParams } from '@/core/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, FlexSpace, ms } from '@/theme';
import { AuthScreen } from './views/AuthScreen';

/** Asks a customer of the former personal area for a new password. */
export function PersonalAreaUpdatedScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<{ email: string }>();
  return (
    <AuthScreen
      title={translate('signInTitle')}
      footer={
        <PrimaryButton
          title={translate('resetButton')}
          onPress={() => navigation.replace('PasswordRecoveryScreen', params)}
        />
      }
    >
      <AppText fontFamily="f28w500">{translate('personalDataUpdatedTitle')}</AppText>
      <AppText color="gray600" style={styles.message}>
        {translate('personalDataUpdatedMessage')}
      </AppText>
      <FlexSpace />
      <IconView icon="gear_update" scale={3} style={styles.picture} />
      <FlexSpace />
    </AuthScreen>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: ms(12) },
  picture: { alignSelf: 'center' },
});
