/*
 * Shows the step indicator at its second step, with the first one completed, once the strategy's
 * account has been asked for. The route gives the strategy's ID, a Load wraps the request, and a
 * loading screen stands in until the initial loading is over.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { Load } from '@/core/loading/Load';
import { useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { vuzeduvozApi } from '../vuzeduvozApi';
import { CopyingAccountSteps } from './CopyingAccountSteps';

/**
 * Adds the route to the shared AppRoutes interface, which is how useRouteParams below knows that
 * strategyID is a string.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StartCopyingDuplicateAccountStepTwoScreen: { strategyID: string };
  }
}

/** The second step with a duplicated account. No screen leads here: the usual second step does it. */
export const StartCopyingDuplicateAccountStepTwoScreen = observer(
  function StartCopyingDuplicateAccountStepTwoScreen() {
    const t = useAppTranslation();
    const { strategyID } = useRouteParams<'StartCopyingDuplicateAccountStepTwoScreen'>();
    // The initialiser runs once, so the screen keeps one Load. Built in the body, it would be new
    // at each render and would set off the effect below again.
    const [account] = useState(() => new Load(() => vuzeduvozApi.fetchStrategyAccount(strategyID)));

    useEffect(() => {
      account.load();
    }, [account]);

    if (account.isInitialLoading) return <LoadingScreen title={t('startCopying')} />;
    return (
      <FormScreen
        title={t('startCopying')}
        footer={<PrimaryButton endIcon="ic_arrow_right2" title={t('setDetails')} />}
      >
        <AppText color="gray600">{t('startCopyingAccountScreenDescription')}</AppText>
        <View style={styles.steps}>
          <CopyingAccountSteps step={2} completedStep={1} />
        </View>
      </FormScreen>
    );
  },
);

const styles = StyleSheet.create({ steps: { marginVertical: ms(24) } });
