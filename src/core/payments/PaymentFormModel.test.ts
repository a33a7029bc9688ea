/*
 * Drives a PaymentFormModel through amounts, swaps, boxes, saved data and messages without a
 * backend. The helper open() builds the model and asks for its first calculation; each calculation
 * then waits in a shared queue until a test answers it by index, in whatever order the case needs.
 * The index is therefore the order of asking, counted from 0 within a test. Answers are taken in
 * asynchronously, which is why many checks poll.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { toastHost } from '@/platform/toast';
import type { TransferModel } from '../accounts/types';
import type { ApiResult } from '../api/apiErrors';
import type { ApiErrorBody } from '../api/types';
import { type PaymentFlow, PaymentFormModel } from './PaymentFormModel';
import type { CalculationQuery, FormField, PaymentCalculation, PaymentForm } from './types';

const wallet: TransferModel = { id: '7', type: 'wallet', currency: 'USD', hasDepositBonus: false };
const ok = <Data>(data: Data) => ({ data }) as AxiosResponse<Data>;

/**
 * The preset has a comma and one digit too many for USD, so it becomes 100.55. The IDR precision
 * is a string and negative: amounts there are cut to whole thousands.
 */
const amount: FormField = {
  name: 'amount',
  title: 'Amount',
  type: 'FIELD_TYPE_AMOUNT',
  defaultValue: '100,555',
  params: {
    FIELD_TYPE_AMOUNT: {
      byCurrencies: [
        { currency: 'USD', precision: 2 },
        { currency: 'IDR', precision: '-3' },
      ],
    },
  },
};
const holder: FormField = {
  name: 'holder',
  title: 'Holder',
  type: 'FIELD_TYPE_TEXT',
  validators: [{ type: 'VALIDATOR_TYPE_REQUIRED', validationErrorMessage: 'Whose account?' }],
};
const card: FormField = {
  name: 'card',
  title: 'Card',
  type: 'FIELD_TYPE_SAVED_CARD_SELECTOR',
  params: {
    FIELD_TYPE_SAVED_CARD_SELECTOR: {
      options: [{ key: 'new', isNewCard: true }, { key: '4821' }],
    },
  },
};
/**
 * The related name is card_ref although the selector is called card, so the link between them
 * holds only through the model's matching of candidate names.
 */
const saveCard: FormField = {
  name: 'save',
  title: 'Save this card',
  type: 'FIELD_TYPE_CHECKBOX',
  params: {
    FIELD_TYPE_CHECKBOX: {
      checkedByDefault: true,
      relatedFieldName: 'card_ref',
      visibleWhenFieldEquals: 'new',
    },
  },
};
/**
 * Its type is in none of the drawnTypes used here, yet its preset goes out with the form.
 */
const channel: FormField = {
  name: 'channel',
  title: '',
  type: 'FIELD_TYPE_UNKNOWN',
  defaultValue: 'app',
};

/** Calculations that wait for their answer, oldest first. */
let calculations: {
  query: CalculationQuery;
  answer: (result: ApiResult<PaymentCalculation>) => void;
}[] = [];
const fetchLimits = vi.fn();

function open(form: Partial<PaymentForm> = {}, flow: Partial<PaymentFlow> = {}) {
  const model = new PaymentFormModel(
    { fields: [amount, holder], currencies: [{ currencyCode: 'IDR' }], ...form },
    wallet,
    {
      gatewayID: '1',
      fetchLimits,
      // The promise stays open until a test calls its answer, so the model can be looked at while
      // it is calculating.
      calculate: (query) => new Promise((answer) => calculations.push({ query, answer })),
      drawnTypes: ['FIELD_TYPE_TEXT', 'FIELD_TYPE_CHECKBOX', 'FIELD_TYPE_SAVED_CARD_SELECTOR'],
      ...flow,
    },
  );
  // The constructor only types the preset; this call asks for limits and calculation. With an
  // amount field, calculations[0] thus belongs to 100.55. A form without one queues nothing.
  model.amount.load();
  return model;
}

/**
 * The model works on an observable copy of the form, so a test must hand it the fields of its
 * record and not the constants above.
 */
const field = (model: PaymentFormModel, name: string) =>
  model.record.fields.find((candidate) => candidate.name === name) as FormField;

beforeEach(() => {
  calculations = [];
  toastHost.shown = undefined;
  fetchLimits.mockResolvedValue(ok({ minLimit: '10', maxLimit: '1000' }));
});

test('the preset is calculated at once; then only the newest amount counts', async () => {
  const model = open();
  const input = field(model, 'amount');
  expect(calculations.map(({ query }) => query.amount)).toEqual(['100.55']);
  model.amount.setAmount(input, '2');
  model.amount.setAmount(input, '25');
  // Index 0 is the preset, 1 the amount 2 and 2 the amount 25. The newest is answered first.
  calculations[2]?.answer(ok({ convertedAmount: '406250' }));
  await expect.poll(() => model.amount.atGateway).toBe('406250');
  model.amount.setAmount(input, '250');
  calculations[1]?.answer(ok({ convertedAmount: '32500' }));
  // Lets the model take in the late answer for 2 before the check. The dash shows that it was
  // dropped while 250 is still waiting.
  await Promise.resolve();
  expect(model.amount.atGateway).toBe('-');
  calculations[3]?.answer(ok({ convertedAmount: '4062500' }));
  await expect.poll(() => model.amount.atGateway).toBe('4062500');

  model.amount.setAmount(input, '');
  expect([model.amount.receiveAmountRaw, model.amount.atPlace]).toEqual(['', '0']);
  // Emptying the amount asks for no calculation, so the count stays at four.
  expect(calculations).toHaveLength(4);
  expect(model.formData.amount).toBeUndefined();
});

test('what an amount makes is unknown, and not nothing, when it could not be calculated', async () => {
  const model = open();
  // A failed call arrives as a resolved value and not as a rejection, which is what the model
  // checks for.
  calculations[0]?.answer(new AxiosError('lost') as ApiResult<PaymentCalculation>);
  await expect.poll(() => model.amount.isCalculating).toBe(false);
  expect([model.amount.atPlace, model.amount.atGateway]).toEqual(['100.55', '-']);
});

test('a swap goes on with what the amount makes, in the digits of its currency', async () => {
  const model = open();
  calculations[0]?.answer(ok({ convertedAmount: '1633937.50' }));
  await expect.poll(() => model.amount.calculated).toBeDefined();
  model.amount.swapCurrency();
  // With precision -3 the amount is cut and not rounded: 1633937.50 gives 1633000, not 1634000.
  expect(calculations[1]?.query).toMatchObject({ amount: '1633000', currency: 'IDR' });
  expect(fetchLimits).toHaveBeenLastCalledWith(expect.objectContaining({ currency: 'IDR' }));
  // Cutting again must change nothing, because the way back is recognised by the typed amount
  // still being the one that the swap made.
  model.amount.syncNormalizedAmount(field(model, 'amount'));
  expect(model.amount.receiveAmountRaw).toBe('1633000');
  calculations[1]?.answer(ok({ convertedAmount: '100.49' }));
  await expect.poll(() => model.amount.calculated).toBeDefined();
  // The new answer says 100.49, since the cut lost a little. Swapping back restores the remembered
  // 100.55 instead.
  model.amount.swapCurrency();
  expect(calculations[2]?.query).toMatchObject({ amount: '100.55', currency: 'USD' });
});

// One press is carried out once the answer is there and asks for a new calculation, hence still
// calculating. The second press takes the first one back, so the answer simply ends the wait.
test.each([
  { presses: 1, outcome: { receiveAmountRaw: '1633000', toCurrency: 'IDR', isCalculating: true } },
  { presses: 2, outcome: { receiveAmountRaw: '100.55', toCurrency: 'USD', isCalculating: false } },
])(
  'pressed $presses times before the amount is known in the other currency, a swap waits for it',
  async ({ presses, outcome }) => {
    const { amount: swapped } = open();
    for (let left = presses; left > 0; left--) swapped.swapCurrency();
    expect(swapped.receiveAmountRaw).toBe('100.55');
    calculations[0]?.answer(ok({ convertedAmount: '1633937.50' }));
    await expect.poll(() => swapped).toMatchObject(outcome);
  },
);

test('an amount that was refused keeps nobody from typing it in the other currency', async () => {
  const { amount: swapped } = open();
  calculations[0]?.answer(new AxiosError('refused'));
  await expect.poll(() => swapped.isCalculating).toBe(false);
  swapped.swapCurrency();
  expect([swapped.toCurrency, swapped.receiveAmountRaw]).toEqual(['IDR', '']);
  // The first swap had no converted amount and left the field empty. As it is still empty, this
  // one counts as undoing it and brings back 100.55.
  swapped.swapCurrency();
  expect([swapped.toCurrency, swapped.receiveAmountRaw]).toEqual(['USD', '100.55']);
});

test('a small part of a coin stays one', async () => {
  // BTC has no entry among the precisions, so no digits are cut. The exponent must be written out,
  // as 5e-05 becomes 0.00005.
  const model = open({ currencies: [{ currencyCode: 'BTC' }] });
  calculations[0]?.answer(ok({ convertedAmount: '5e-05' }));
  await expect.poll(() => model.amount.atGateway).toBe('0.00005');
  model.amount.swapCurrency();
  expect(model.amount.receiveAmountRaw).toBe('0.00005');
  expect(calculations[1]?.query).toMatchObject({ amount: '0.00005', currency: 'BTC' });
});

test('a fixed rate has a currency code of its own, for the limits alone', () => {
  const model = open();
  model.amount.setPlace({ ...wallet, isFixRate: true });
  expect(fetchLimits).toHaveBeenLastCalledWith(expect.objectContaining({ currency: 'USF' }));
  expect(calculations.at(-1)?.query.currency).toBe('USD');
});

test('a box about new cards comes and goes with the choice of one', () => {
  const model = open({ fields: [card, saveCard, channel] });
  const [selector, box] = [field(model, 'card'), field(model, 'save')];
  // Without saved data the selector starts with the saved card, not the new one. The box is ticked
  // by default but hidden, so it is left out.
  expect(model.formData).toEqual({ card: '4821', channel: 'app' });
  model.onValueChange(selector, 'new');
  expect(model.isFieldVisible(box)).toBe(true);
  expect(model.formData).toEqual({ card: 'new', save: 'true', channel: 'app' });
  model.onValueChange(selector, '4821');
  expect([model.isFieldVisible(box), box.value]).toEqual([false, '']);
});

test('a preset tick goes out unless the customer has seen the box without it', () => {
  const terms: FormField = {
    name: 'terms',
    title: 'Terms',
    type: 'FIELD_TYPE_CHECKBOX',
    defaultValue: 'true',
    params: { FIELD_TYPE_CHECKBOX: { checkedByDefault: true } },
  };
  const fields = [holder, terms];
  const saved = open({ fields, prefillData: [{ instanceID: '1', prefillValues: [] }] });
  expect(saved.formData).toEqual({ terms: 'true' });
  // An emptied value would normally fall back to the preset. For a drawn box preset to true the
  // empty value stands, and the field is not sent.
  saved.onValueChange(field(saved, 'terms'), '');
  expect(saved.formData).toEqual({});
  // Here the box starts unticked and its type is not drawn, so the customer cannot have refused it
  // and the preset is sent.
  const undrawn = { ...terms, params: {} };
  const withdrawal = open({ fields: [holder, undrawn] }, { drawnTypes: ['FIELD_TYPE_TEXT'] });
  expect(withdrawal.formData).toEqual({ terms: 'true' });
});

test('saved data fill all but the amount, and leave with their card', () => {
  const set = (instanceID: string, value: string) => ({
    instanceID,
    prefillValues: [{ fieldName: 'holder', key: '', value }],
  });
  const [first, second] = [set('1', 'Maya'), set('2', 'Noah')] as const;
  const model = open({ prefillData: [first, second] });
  expect([model.saved.isSavedPrefillTabActive, field(model, 'holder').value]).toEqual([
    true,
    'Maya',
  ]);
  model.showErrors({ holder: 'Unknown here' });
  model.saved.setActiveTab(1);
  // Choosing a set also clears the message about the holder, which would otherwise make
  // validateForm return true below.
  model.prefillFormWithValues(second);
  expect(model.formData).toEqual({ amount: '100.55', holder: 'Noah' });
  expect(model.validateForm()).toBe(false);
  expect(model.saved.isKept).toBe(false);

  // This set is not the selected one, so the fields stay. Deleting the selected one fills them
  // anew, and the holder has no preset.
  model.deletePrefillData(first);
  expect(field(model, 'holder').value).toBe('Noah');
  model.deletePrefillData(second);
  expect(field(model, 'holder').value).toBeUndefined();
  expect([model.saved.activeTab, model.saved.tabs[1]?.isDisabled]).toEqual([0, true]);
  expect(model.saved.isKept).toBe(true);
});

test('a message opens the tab of its field; one without a field is in nobody’s way', () => {
  const model = open({ prefillData: [{ instanceID: '1', prefillValues: [] }] });
  expect(model.validateForm()).toBe(true);
  expect([model.saved.activeTab, model.error]).toEqual([0, { holder: 'Whose account?' }]);

  model.onValueChange(field(model, 'holder'), 'Maya');
  const refusal = new AxiosError<ApiErrorBody>('400');
  // The text names no field, so it is shown as a toast and leaves no error that would block the
  // next press.
  refusal.response = { data: { msg: 'The bank is closed' } } as never;
  model.showRefusal(refusal);
  expect([toastHost.shown?.props.title, model.hasErrors]).toEqual(['The bank is closed', false]);
  // This form has no channel field, so that message goes to the toast, while the one about the
  // amount stays in the model.
  model.showErrors({ channel: 'Use the app', Amount: 'Too much today' });
  expect([toastHost.shown?.props.title, model.error]).toEqual([
    'Use the app',
    { Amount: 'Too much today' },
  ]);
});
