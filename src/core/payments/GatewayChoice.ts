/*
 * Narrows the gateways of a payment by payment method and holds the one picked. The list comes
 * through a Load that is handed the caller's fetch function, and the getters derive from its data,
 * so before an answer they yield empty lists. Filter and pick are separate state: setting one
 * leaves the other as it was.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { textOf } from '@/utils/textOf';
import type { PaymentMethodType } from '../api/apiEnums';
import type { ApiResult } from '../api/apiErrors';
import { Load } from '../loading/Load';
import type { GatewaysAnswer, PaymentGateway } from './types';

/** By which gateway a payment goes. */
export class GatewayChoice {
  readonly load: Load<GatewaysAnswer>;
  /** Which gateways are shown; nothing before the customer has said so. */
  selectedPaymentMethodType?: 'all' | PaymentMethodType = undefined;
  /** Stays when the filter hides it. */
  selectedGateway?: PaymentGateway = undefined;

  constructor(fetchGateways: () => Promise<ApiResult<GatewaysAnswer>>) {
    this.load = new Load(fetchGateways);
    makeAutoObservable(this, { selectedGateway: observableRef }, { autoBind: true });
  }

  private get originalGateways() {
    return this.load.data?.gateways ?? [];
  }

  get gateways() {
    const type = this.selectedPaymentMethodType;
    if (!type || type === 'all') return this.originalGateways;
    return this.originalGateways.filter(({ paymentMethodType }) => paymentMethodType === type);
  }

  get paymentTypeTags() {
    // flatMap drops the empty array, so a gateway without a type text adds no tag. The Set keeps
    // the order of first appearance.
    const types = this.originalGateways.flatMap(
      (gateway) => textOf(gateway.paymentMethodType) ?? [],
    );
    return [...new Set(types)];
  }

  setSelectedPaymentMethodType(type: 'all' | PaymentMethodType) {
    this.selectedPaymentMethodType = type;
  }

  selectGateway(gateway: PaymentGateway) {
    this.selectedGateway = gateway;
  }
}
