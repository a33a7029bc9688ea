import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { AppRadioButton } from '@/components/selection/AppRadioButton';
import { RealAccountDetailsMetaTraderSettings } from '@/components/trading/RealAccountDetailsMetaTraderSettings';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { CreateStrategyAgreeCheckbox } from '../views/CreateStrategyAgreeCheckbox';
import { EditProportionSheetView } from '../views/EditProportionSheetView';
import { CopyingAccountSteps } from './CopyingAccountSteps';
import type { CopyTerms } from './CopyTerms';
import { type CopyingType, copyingAccountTitle, toCopyingItem } from './copyingTypes';
import { StartCopyingChosenAccountStore } from './StartCopyingChosenAccountStore';
import { StartCopyingChosenAccountView } from './StartCopyingChosenAccountView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StartCopyingChosenAccountScreen: {
      item: SelectionAccount;
      strategyID: string;
      copyingType: CopyingType;
      terms: CopyTerms;
    };
  }
}

/** The second of three steps to a copy: how much of the strategy, and from when. */
export const StartCopyingChosenAccountScreen = observer(function StartCopyingChosenAccountScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { item, strategyID, copyingType, terms } =
    useRouteParams<'StartCopyingChosenAccountScreen'>();
  const [store] = useState(
    () => new StartCopyingChosenAccountStore(item.accountID, strategyID, terms),
  );
  const { isBusy, run } = useBusy();

  useEffect(() => {
    store.account.load().then((isLoaded) => {
      if (!isLoaded && navigation.isFocused()) navigation.goBack();
    });
  }, [store, navigation]);
  useArrival(store.account.lookAgain);

  if (!store.fullAccountModel) return <LoadingScreen title={t('startCopying')} />;

  const goOn = () =>
    run(async () => {
      // As it was confirmed, whatever is typed while the draft is saved.
      const { copyingMode, proportion } = terms;
      await store.saveDraft();
      if (!navigation.isFocused()) return;
      navigation.navigate('StartCopyingChosenAccountReplenishmentScreen', {
        strategyID,
        item,
        copyingMode,
        proportion,
        terms,
      });
    });

  return (
    <FormScreen
      title={t('startCopying')}
      isSending={isBusy}
      footer={
        <View style={styles.buttons}>
          <PrimaryButton
            onPress={navigation.goBack}
            startIcon="ic_arrow_left"
            title={t('changeAccount')}
            type="secondary"
          />
          <PrimaryButton
            disabled={!store.isReplenishButtonEnabled}
            endIcon="ic_arrow_right2"
            isLoading={isBusy}
            onPress={goOn}
            title={t('replenish')}
          />
        </View>
      }
    >
      <AppText color="gray600">{t('startCopyingAccountScreenDescription')}</AppText>
      <View style={styles.sections}>
        <CopyingAccountSteps step={2} completedStep={1} />
        <StartCopyingChosenAccountView
          item={toCopyingItem(store.fullAccountModel)}
          title={copyingAccountTitle(copyingType)}
        />
        {copyingType !== 'account' && (
          <View style={styles.settings}>
            <RealAccountDetailsMetaTraderSettings store={store} />
          </View>
        )}
        <View style={styles.section}>
          <AppText accessibilityRole="header" fontFamily="f20w500">
            {t('chooseProportion')}
          </AppText>
          <AppText color="gray600">{t('chooseProportionDescription')}</AppText>
          <EditProportionSheetView
            item={{ proportion: terms.proportion }}
            onChangeProportion={terms.setProportion}
          />
        </View>
        <View role="radiogroup" aria-label={t('copyingMode')} style={styles.section}>
          <AppText accessibilityRole="header" fontFamily="f20w500">
            {t('copyingMode')}
          </AppText>
          <AppRadioButton
            isSelected={terms.copyingMode === 'allOrders'}
            onPress={() => terms.setCopyingMode('allOrders')}
            title="copyingModeAllOrders"
          />
          <AppRadioButton
            isSelected={terms.copyingMode === 'newOrders'}
            onPress={() => terms.setCopyingMode('newOrders')}
            title="copyingModeNewOrders"
          />
        </View>
        <CreateStrategyAgreeCheckbox store={store} />
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  buttons: { gap: ms(12) },
  sections: { gap: ms(24), marginTop: ms(24) },
  section: { gap: ms(12) },
  // Their heading brings room of its own.
  settings: { marginTop: -ms(24) },
});
