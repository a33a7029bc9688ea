import { WebPageScreen } from '@/components/screen/WebPageScreen';
import { useRouteParams } from '@/core/navigation/navigation';
import { offerPaymentApp } from '@/core/payments/offerPaymentApp';
import { paymentPageHeaders } from '@/core/payments/paymentPageHeaders';
import { useAppTranslation } from '@/localization/i18n';
import type { DepositFlow } from './depositFlow';
import { readReturnAddress } from './returnAddress';
import { useDepositEnd } from './useDepositEnd';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DepositWebViewScreen: DepositFlow;
  }
}

/** The page of a provider that asks for the amount too. */
export function DepositWebViewScreen() {
  const t = useAppTranslation();
  const flow = useRouteParams<'DepositWebViewScreen'>();
  const end = useDepositEnd(flow);

  function follow(url: string) {
    const outcome = readReturnAddress(url);
    if (outcome) end(outcome, url);
  }

  return (
    <WebPageScreen
      headers={paymentPageHeaders}
      onAddress={follow}
      onAppLink={offerPaymentApp}
      title={t('deposit')}
      titleAlign="left"
      url={flow.store.depositUrl?.URL ?? ''}
    />
  );
}
