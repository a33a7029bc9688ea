import { usePreventRemove } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ProfileUploadDocumentView } from '@/components/documents/ProfileUploadDocumentView';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { LoadingView } from '@/components/loading/LoadingView';
import { FormScreen } from '@/components/screen/FormScreen';
import { scrollToRefused } from '@/components/system/scrollToRefused';
import { emitter } from '@/core/navigation/emitter';
import { rootNavigation, useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { useProfileTabContext } from '../ProfileTabContext';
import { ProfileDisclaimerView } from '../views/ProfileDisclaimerView';
import { ProfileDocumentRequirementsView } from './ProfileDocumentRequirementsView';
import { ProfileVerificationStore } from './ProfileVerificationStore';
import { VerificationNotices } from './VerificationNotices';
import { VerificationPersonFields } from './VerificationPersonFields';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ProfileVerificationScreen: undefined;
  }
}

const scrollNativeID = 'verificationForm';
const fields = ['firstName', 'middleName', 'lastName', 'address', 'documentNumber'];

/** Proves who the customer is. Who did so before replaces the document alone. */
export const ProfileVerificationScreen = observer(function ProfileVerificationScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { profileStore } = useProfileTabContext();
  const [store] = useState(() => new ProfileVerificationStore());
  const { verificationStatus: status, shouldShowShortVerificationForm } = profileStore;
  const isProfileKnown = status !== undefined;

  useEffect(() => {
    const { profile } = profileStore;
    if (isProfileKnown && profile) store.initializeFromProfile(profile);
  }, [isProfileKnown, profileStore, store]);

  usePreventRemove(store.isHalfFilled, ({ data: { action } }) => {
    const leave = () => rootNavigation.dispatch(action);
    // A link leads on at once: only the way back may be a slip.
    if (!['GO_BACK', 'POP'].includes(action.type)) leave();
    else {
      emitter.emit('showBottomSheetAlertData', {
        title: t('profileVerificationLeavePageTitle'),
        message: t('profileVerificationLeavePageMessage'),
        buttons: [
          { title: t('profileCancel'), type: 'secondary' },
          { title: t('profileVerificationLeavePageButton'), onPress: leave },
        ],
      });
    }
  });

  async function submit() {
    const outcome = await store.send(status);
    if (!outcome) return scrollToRefused(scrollNativeID, fields, store.error);
    profileStore.onRefresh();
    if (!navigation.isFocused()) return;
    if (outcome === 'arrived') navigation.popToTop();
    // No way back leads to the form, which could be sent again.
    else navigation.replace('ProfileVerificationInProgress', outcome);
  }

  return (
    <FormScreen
      title={t('profileRequestVerificationTitle')}
      isSending={store.isSending}
      scrollNativeID={scrollNativeID}
    >
      {store.isInitialLoading ? (
        <LoadingView />
      ) : (
        <View style={styles.form}>
          <VerificationNotices status={status} previous={store.previousVerification} />
          {!shouldShowShortVerificationForm && <VerificationPersonFields store={store} />}
          <PrimaryInput
            white
            errorText={store.error?.documentNumber}
            maxLength={64}
            nativeID="documentNumber"
            onChange={store.setIdNumber}
            placeholder={t('profileIdNumberPlaceholder')}
            value={store.idNumber}
          />
          <View style={styles.section}>
            <ProfileUploadDocumentView store={store} />
          </View>
          <ProfileDocumentRequirementsView />
          <PrimaryButton
            style={styles.section}
            disabled={!store.canSend(status)}
            isLoading={store.isSending}
            onPress={submit}
            title={t('profileSubmitRequest')}
          />
        </View>
      )}
      {!store.isInitialLoading && <ProfileDisclaimerView />}
    </FormScreen>
  );
});

const styles = StyleSheet.create({ form: { gap: ms(16) }, section: { marginTop: ms(8) } });
