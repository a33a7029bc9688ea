import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { FittingPicture } from '@/icons/FittingPicture';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/** Asks a customer of the former personal area for a new password. */
export function PersonalAreaUpdatedScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<{ email: string }>();
  return (
    <FormScreen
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
      <FittingPicture icon="gear_update" />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: ms(12) },
});
