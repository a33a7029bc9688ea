/*
 * Lists the ways to withdraw money and finds one by its id. Each entry joins what customers see
 * with the currency, the limits and, for some, a form built from the field definitions that
 * gateways.ts provides. Entries without a form, such as the bank card, bring no fields or
 * processing time. The order of the array is the order on the screen, so moving an entry changes
 * what customers see.
 */
import type { FormField } from '../../src/core/payments/types.ts';
import { amount, bankAccount, type Gateway, matches, phone, required } from './gateways.ts';

/**
 * The pattern is kept as text, hence the doubled backslash. It is anchored at both ends: 20 to 64
 * letters, digits or underscores pass, while 19 characters, a space or a hyphen fail.
 */
const address: FormField = {
  name: 'address',
  title: 'Wallet address',
  type: 'FIELD_TYPE_TEXT',
  validators: [required(), matches('^\\w{20,64}$', 'This is not the address of a wallet')],
};

/** Every way to withdraw, in the order in which customers see them. */
export const payoutGateways: Gateway[] = [
  {
    id: '201',
    name: 'Bank card',
    logo: 'card',
    paymentMethodType: 'PMT_CREDIT_CARD',
    currency: 'USD',
    limits: ['1', '5000'],
  },
  {
    id: '202',
    name: 'Online wallet',
    logo: 'wallet',
    paymentMethodType: 'PMT_E_WALLET',
    currency: 'USD',
    limits: ['5', '10000'],
  },
  {
    id: '203',
    name: 'Local bank transfer',
    logo: 'bank',
    paymentMethodType: 'PMT_ONLINE_BANK',
    currency: 'IDR',
    limits: ['150000', '150000000'],
    form: {
      fields: [amount(), ...bankAccount],
      processingTime: '1 hour',
      warningMessage: 'The account must be in your own name.',
    },
  },
  {
    id: '204',
    name: 'Phone wallet',
    logo: 'phone',
    paymentMethodType: 'PMT_E_WALLET',
    currency: 'IDR',
    limits: ['20000', '10000000'],
    form: { fields: [amount(), phone], processingTime: '15 minutes' },
  },
  {
    id: '205',
    name: 'USDT TON',
    logo: 'dollar',
    paymentMethodType: 'PMT_CRYPTO',
    currency: 'USDT',
    limits: ['10', '100000'],
    form: { fields: [amount(), address], processingTime: '10 minutes' },
  },
  {
    id: '206',
    name: 'Trusted exchanger',
    logo: 'people',
    paymentMethodType: 'PMT_EXCHANGER',
    currency: 'USD',
    limits: ['20', '3000'],
    isExchanger: true,
    form: { fields: [amount()], processingTime: '1 hour' },
  },
  {
    id: '207',
    name: 'Prepaid card',
    logo: 'cards',
    paymentMethodType: 'PMT_E_WALLET',
    currency: 'USD',
    limits: ['10', '1000'],
    form: {
      fields: [amount(), phone],
      maintenanceInfo: {
        isMaintenance: true,
        maintenanceMessage: 'This method is being serviced. Please use another one today.',
      },
      processingTime: '5 minutes',
    },
  },
];

/**
 * Ids are compared as text, so 203 and "203" find the same entry. A missing id becomes the text
 * "undefined", which matches no entry, and the result is undefined.
 */
export const findPayoutGateway = (id: string | number | undefined) =>
  payoutGateways.find((gateway) => gateway.id === String(id));
