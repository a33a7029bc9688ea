import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { WebPageScreen } from '@/components/screen/WebPageScreen';
import { isOurs } from '@/core/api/endpoints';
import { useRouteParams } from '@/core/navigation/navigation';
import { offerPaymentApp } from '@/core/payments/offerPaymentApp';
import { paymentPageHeaders } from '@/core/payments/paymentPageHeaders';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { DepositFlow } from './depositFlow';
import { readProviderAddress, readReturnAddress } from './returnAddress';
import { useDepositEnd } from './useDepositEnd';

type Page =
  | { link: string; headers?: Record<string, string>; form?: undefined }
  /** The text of the page. */
  | { form: string; link?: undefined; headers?: undefined };

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DepositWebViewScreen2: DepositFlow & Page;
  }
}

/** The page on which the customer pays a deposit made by a form. */
export function DepositWebViewScreen2() {
  const { store, onSuccess, ...page } = useRouteParams<'DepositWebViewScreen2'>();
  const flow = { store, onSuccess };
  return page.link !== undefined && isOurs(page.link) ? (
    <PaidDeposit flow={flow} link={page.link} />
  ) : (
    <PaymentPage flow={flow} page={page} />
  );
}

function PaymentPage({ flow, page }: { flow: DepositFlow; page: Page }) {
  const t = useAppTranslation();
  const end = useDepositEnd(flow);

  function follow(url: string) {
    const outcome = readProviderAddress(url);
    if (outcome) end(outcome, url);
  }

  return (
    <WebPageScreen
      {...(page.link === undefined
        ? { html: page.form, headers: paymentPageHeaders }
        : { url: page.link, headers: page.headers })}
      onAddress={follow}
      onAppLink={offerPaymentApp}
      title={t('deposit')}
      titleAlign="left"
    />
  );
}

/** Ends at once. */
function PaidDeposit({ flow, link }: { flow: DepositFlow; link: string }) {
  const t = useAppTranslation();
  const end = useDepositEnd(flow);
  const [isUnclear, setUnclear] = useState(false);
  const read = useEffectEvent(() => setUnclear(!end(readReturnAddress(link) ?? 'pending', link)));
  useEffect(() => read(), []);

  if (!isUnclear) return <LoadingScreen title={t('deposit')} />;
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('deposit')} titleAlign="left" />
      <AppText color="textSecondary" textAlign="center" style={styles.message}>
        {t('depositPendingMessage')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ message: { margin: ms(32) } });
