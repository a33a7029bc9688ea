import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LoadView } from '@/components/loading/LoadView';
import { FormScreen } from '@/components/screen/FormScreen';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, commonStyles } from '@/theme';
import { SettingsEmailNotificationConfirmationSheetView } from './SettingsEmailNotificationConfirmationSheetView';
import { SettingsEmailNotificationMenuItem } from './SettingsEmailNotificationMenuItem';
import { SettingsEmailNotificationsStore } from './SettingsEmailNotificationsStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SettingsEmailNotificationsScreen: undefined;
  }
}

/** Which letters the broker may write to the customer. */
export const SettingsEmailNotificationsScreen = observer(
  function SettingsEmailNotificationsScreen() {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    const [store] = useState(() => new SettingsEmailNotificationsStore());
    const sheet = useRef<AppSheetHandle>(null);
    const isConfirmed = useRef(false);

    useEffect(() => store.fetchInitial(), [store]);

    async function save() {
      if ((await store.updatePress()) && navigation.isFocused()) navigation.goBack();
    }

    function press() {
      isConfirmed.current = false;
      if (store.shouldAskWhyWantToUnsubscribe) sheet.current?.present();
      else save();
    }

    return (
      <FormScreen
        title={t('profileNotificationsEmail')}
        isSending={store.isProcessing}
        footer={
          <PrimaryButton
            // An empty list would end every subscription.
            disabled={!store.subscriptionsLoad.data}
            isLoading={store.isProcessing}
            onPress={press}
            title={t('save')}
          />
        }
      >
        <AppText color="gray600" style={commonStyles.mb8}>
          {t('settingsEmailScreenDescription')}
        </AppText>
        <LoadView load={store.subscriptionsLoad}>{() => <Subscriptions store={store} />}</LoadView>
        <AppAutoHeightBottomSheet
          ref={sheet}
          onDismiss={() => {
            if (isConfirmed.current) save();
          }}
          title={t('settingsEmailConfirmationSheetTitle')}
        >
          <SettingsEmailNotificationConfirmationSheetView
            close={() => sheet.current?.dismiss()}
            onConfirm={() => {
              isConfirmed.current = true;
              sheet.current?.dismiss();
            }}
            store={store}
          />
        </AppAutoHeightBottomSheet>
      </FormScreen>
    );
  },
);

const Subscriptions = observer(function Subscriptions({
  store,
}: {
  store: SettingsEmailNotificationsStore;
}) {
  return store.subscriptions.map((item) => (
    <SettingsEmailNotificationMenuItem
      key={item.category}
      item={item}
      onToggle={() => store.toggleSubscription(item)}
    />
  ));
});
