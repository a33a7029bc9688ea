/*
 * Shows the form with which a trader publishes a new strategy or edits a published one; a strategy
 * in the route parameters selects editing. One CreateStrategyStore lives as long as the screen,
 * and the inputs read and write it directly. Mounting starts the store's first load, and the form
 * and its footer wait for that data. Saving goes through run, so the buttons show a busy state
 * until the store answers true or false. Both outcomes emit onRefreshVuzeduvozView, which makes a
 * preview lying below load its strategy again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { LoadView } from '@/components/loading/LoadView';
import { FormScreen } from '@/components/screen/FormScreen';
import { scrollToRefused } from '@/components/system/scrollToRefused';
import { viewHelpers } from '@/components/system/viewHelpers';
import type { BackendId } from '@/core/accounts/types';
import { useBusy } from '@/core/loading/useBusy';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { AppText, ms } from '@/theme';
import { delay } from '@/utils/delay';
import type { TraderStrategy } from '../types';
import { CreateStrategyAgreeCheckbox } from '../views/CreateStrategyAgreeCheckbox';
import { CreateStrategyAppearanceView } from './CreateStrategyAppearanceView';
import { CreateStrategyCommission } from './CreateStrategyCommission';
import { CreateStrategyStore } from './CreateStrategyStore';

/**
 * Both parameters are optional. If both were given, strategy would win, because the store's
 * fetchInitial returns before it looks at the preselected account.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    CreateStrategyScreen: {
      /** To be changed; without one a new strategy comes about. */
      strategy?: TraderStrategy;
      /** The account that a new strategy is traded on, if it may be. */
      accountID?: BackendId;
    };
  }
}

/**
 * FormScreen and both scroll helpers have to get this same ID, or the scrolling finds no form to
 * move.
 */
const scrollNativeID = 'createStrategy';
/**
 * Half a second passes between focus and scroll, so that the keyboard has time to take its room
 * first.
 */
const keyboardMs = 500;

/** Both texts stand above the keyboard, whichever is being typed. */
async function showTexts() {
  await delay(keyboardMs);
  // The description is the lower of the two inputs, so it is the target even when the title has
  // the focus.
  viewHelpers.scrollToChild({ scrollNativeID, childNativeID: 'description', scrollToEnd: true });
}

/**
 * These names are the keys of store.error, listed in the order in which the form shows them from
 * top to bottom.
 */
const fields = ['commission', 'percentCommission', 'title', 'description'];

/** A trader publishes a strategy, or changes what is said of it. */
export const CreateStrategyScreen = observer(function CreateStrategyScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { strategy, accountID } = useRouteParams<'CreateStrategyScreen'>();
  // The initializer runs on the first render only, so what has been typed survives later renders.
  const [store] = useState(() => new CreateStrategyStore(strategy, accountID));
  const { isBusy, run } = useBusy();

  useEffect(() => {
    store.fetchInitial();
  }, [store]);
  // The method can be handed over bare because the store binds its actions to itself.
  useArrival(store.lookAgain);

  const save = () =>
    run(async () => {
      // False covers a refusal as well as a missing answer, so store.error may be undefined here.
      if (!(await store.createStrategy())) {
        scrollToRefused(scrollNativeID, fields, store.error);
        // Without an answer it may have been saved all the same.
        emitter.emit('onRefreshVuzeduvozView');
        return;
      }
      // The trader may have left while the request ran; going back then would close some other
      // screen.
      if (navigation.isFocused()) navigation.goBack();
      toastPresenter({
        props: { title: t(strategy ? 'strategyUpdatedToast' : 'strategyCreatedToast') },
      });
      emitter.emit('onRefreshVuzeduvozView');
    });

  // The footer needs loaded data, so neither Save nor Discard can act on a form that was never
  // filled. Discarding sends nothing: setEditStrategy copies the loaded strategy into the fields
  // again.
  return (
    <FormScreen
      title={t(strategy ? 'editStrategyScreenTitle' : 'createStrategyScreenTitle')}
      isSending={isBusy}
      scrollNativeID={scrollNativeID}
      footer={
        store.initialLoad.data !== undefined && (
          <View style={styles.buttons}>
            {strategy && (
              <PrimaryButton
                isLoading={isBusy}
                onPress={store.setEditStrategy}
                title={t('discardChanges')}
                type="secondary"
              />
            )}
            <PrimaryButton
              disabled={!store.isButtonEnabled}
              isLoading={isBusy}
              onPress={save}
              title={t(strategy ? 'save' : 'createStrategyButton')}
            />
          </View>
        )
      }
    >
      <LoadView load={store.initialLoad} onRetry={store.fetchInitial}>
        {() => <Form store={store} isNew={!strategy} />}
      </LoadView>
    </FormScreen>
  );
});

/**
 * It is an observer of its own, so that typing redraws the form through the store reads made here.
 */
const Form = observer(function Form({
  store,
  isNew,
}: {
  store: CreateStrategyStore;
  /**
   * A published strategy keeps its account, so the selection is open for a new one only. The
   * agreement box is left out when editing, which works because setEditStrategy has already set
   * isAgree.
   */
  isNew: boolean;
}) {
  const t = useAppTranslation();
  const { accounts, error } = store;
  return (
    <View style={styles.sections}>
      <AppText color="textSecondary">{t('createStrategyScreenDescription')}</AppText>
      <View>
        <InternalTransferAccountSelection
          accounts={accounts}
          disabled={!isNew || accounts.length === 0}
          onSelect={store.selectAccount}
          reserveBalanceSpace={false}
          selected={store.selectedAccount}
          title={t('selectAccount')}
          type="from"
          wallets={[]}
        />
        {isNew && accounts.length === 0 && (
          <AppText color="fireOpal500" style={styles.note}>
            {t('createStrategyAccountsError')}
          </AppText>
        )}
      </View>
      <View>
        <CreateStrategyCommission store={store} />
        {!isNew && (
          <AppText color="gray600" style={styles.note}>
            {t('updateCommissionDescription')}
          </AppText>
        )}
      </View>
      <CreateStrategyAppearanceView store={store} />
      <View style={styles.texts}>
        <PrimaryInput
          errorText={error?.title}
          nativeID="title"
          onChange={store.setStrategyName}
          onFocus={showTexts}
          placeholder={t('strategyNamePlaceholder')}
          value={store.strategyName}
        />
        <PrimaryInput
          errorText={error?.description}
          multiline
          nativeID="description"
          onChange={store.setStrategyDescription}
          onFocus={showTexts}
          placeholder={t('strategyDescriptionPlaceholder')}
          value={store.strategyDescription}
        />
      </View>
      {isNew && <CreateStrategyAgreeCheckbox store={store} />}
    </View>
  );
});

const styles = StyleSheet.create({
  buttons: { gap: ms(12) },
  sections: { gap: ms(24) },
  note: { marginTop: ms(8) },
  texts: { gap: ms(16) },
});
