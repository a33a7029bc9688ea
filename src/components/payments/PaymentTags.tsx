import { observer } from 'mobx-react-lite';
import { TabsView } from '@/components/tabs/TabsView';
import type { GatewayChoice } from '@/core/payments/GatewayChoice';

type PaymentTagsStore = Pick<
  GatewayChoice,
  'paymentTypeTags' | 'selectedPaymentMethodType' | 'setSelectedPaymentMethodType'
>;

interface PaymentTagsProps {
  store: PaymentTagsStore;
  paddingHorizontal?: number;
}

/** Narrows the gateways down to one kind. */
export const PaymentTags = observer(function PaymentTags({
  store,
  paddingHorizontal,
}: PaymentTagsProps) {
  const types = ['all', ...store.paymentTypeTags] as const;
  const chosen = store.selectedPaymentMethodType;
  return (
    <TabsView
      paddingHorizontal={paddingHorizontal}
      store={{
        tabs: types.map((type) => ({ title: type.replace('PMT_', '').toLowerCase() })),
        activeTab: chosen ? types.indexOf(chosen) : -1,
        setActiveTab: (index) => store.setSelectedPaymentMethodType(types[index] ?? 'all'),
      }}
    />
  );
});
