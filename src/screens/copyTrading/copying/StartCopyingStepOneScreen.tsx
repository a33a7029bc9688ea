/*
 * Lets the customer choose an account for the copy, or have one made like the strategy's, and
 * hands it to StartCopyingChosenAccountScreen. One CopyingAccountStore holds the choice and is
 * shared by both views of the radio group. Its initial fetch has to give the strategy's account
 * before the form is drawn. The footer button and a newly created account both go on through goOn.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { SubscriptionDraft } from '../types';
import { ChooseAccountView } from './ChooseAccountView';
import { CopyingAccountSteps } from './CopyingAccountSteps';
import { CopyingAccountStore } from './CopyingAccountStore';
import { DuplicateStrategyAccountView } from './DuplicateStrategyAccountView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StartCopyingStepOneScreen: {
      item: { strategyID: string };
      /** An earlier attempt, to be finished. */
      draft?: SubscriptionDraft;
    };
  }
}

/** The first of three steps to a copy: the account. */
export const StartCopyingStepOneScreen = observer(function StartCopyingStepOneScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { item, draft } = useRouteParams<'StartCopyingStepOneScreen'>();
  // Made once from the first parameters: a later change of item or draft doesn't reach this store.
  const [store] = useState(() => new CopyingAccountStore(item.strategyID, draft));
  const { isBusy, run } = useBusy();

  // Without the strategy's account there is nothing to offer, so the screen closes itself. The
  // focus check keeps a late answer from closing another screen that was opened meanwhile.
  useEffect(() => {
    store.fetchInitial().then(() => {
      if (!store.strategyAccount && navigation.isFocused()) navigation.goBack();
    });
  }, [store, navigation]);
  // The function is passed without its store, as settleAccount is below, so it must not rely on
  // being called as a method.
  useArrival(store.refreshAccounts);

  // A failed fetch ends here too, and the loading screen stays until the effect has gone back. The
  // hooks have to stay above this return.
  if (store.isInitialLoading || !store.strategyAccount) {
    return <LoadingScreen title={t('startCopying')} />;
  }

  // The settle function gives the account to go on with, or undefined to stay here. The focus is
  // checked after the wait, since the customer may have left by then, and the copying type and
  // terms are read only at that point.
  const goOn = (settle: () => Promise<SelectionAccount | undefined>) =>
    run(async () => {
      const account = await settle();
      if (!account || !navigation.isFocused()) return;
      navigation.navigate('StartCopyingChosenAccountScreen', {
        item: account,
        strategyID: store.strategyID,
        copyingType: store.copyingTypeFor(account.accountID),
        terms: store.terms,
      });
    });

  return (
    <FormScreen
      title={t('startCopying')}
      isSending={isBusy}
      footer={
        <PrimaryButton
          disabled={!store.isSetDetailsEnabled}
          endIcon="ic_arrow_right2"
          isLoading={isBusy}
          onPress={() => goOn(store.settleAccount)}
          title={t('setDetails')}
        />
      }
    >
      <AppText color="gray600">{t('startCopyingAccountScreenDescription')}</AppText>
      <View style={styles.steps}>
        <CopyingAccountSteps step={1} completedStep={0} />
      </View>
      <View role="radiogroup" aria-label={t('account')}>
        <ChooseAccountView
          store={store}
          onNewAccountCreated={(account) => goOn(() => store.registerCreatedAccount(account))}
        />
        <DuplicateStrategyAccountView store={store} account={store.strategyAccount} />
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({ steps: { marginVertical: ms(24) } });
