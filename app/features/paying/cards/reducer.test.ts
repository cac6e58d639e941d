import { setLocale } from '#/core/i18n/locale';
import type { AppAction } from '#/core/state/actions';
import type { RootState } from '#/core/state/types';
import { rootReducer } from '#/shell/rootReducer';
import { anOrder } from '#/test/orderFixtures';
import * as actions from './actions';
import { getPreferredPaymentMethod } from './getPreferredPaymentMethod';
import * as selectors from './selectors';
import type { CardRecord } from './types';

beforeAll(() => setLocale('en-US'));

const card = (token: string, expiry: string, rest?: Partial<CardRecord>): CardRecord => ({
  token,
  id: `id-${token}`,
  brand: 'VISA',
  truncatedNumber: '4242',
  expiry,
  preferred: false,
  ...rest,
});

const EARLY = card('9', '2030-01-31', { preferred: true });
const TWIN = card('1', '2030-01-31', { brand: 'AMEX' });
const LATE = card('5', '2032-06-30', { brand: 'JCB' });

const after = (...sent: object[]) =>
  (sent as AppAction[]).reduce<RootState | undefined>(rootReducer, undefined)!;
const listed = (...data: CardRecord[]) => ({ type: actions.LIST_CARDS_SUCCESS, data });
const refusal = (errorCode: string) => ({ error: 412, json: { errorCode } });
const tokens = (cards: CardRecord[]) => cards.map(({ token }) => token);
const consumerWith = (record: object) => ({
  type: 'consumer/FETCH_CONSUMER_SUCCESS',
  data: { countryCode: 'US', preferredPaymentMethod: 'CREDIT_CARD', frozenStatus: {}, ...record },
});

test('cards stand by expiry, the latest first, and equal ones as they were listed', () => {
  expect(tokens(selectors.getCards(after(listed(EARLY, TWIN, LATE))))).toEqual(['5', '9', '1']);
});

test.each([
  [undefined, ['9']],
  [{}, ['9']],
  [{ 0: 'AMEX' }, ['1']],
])('with a current order that accepts %j, the valid cards are %j', (supportedCardTypes, valid) => {
  const data = [
    { name: 'VISA', regex: '^4', supported: true },
    { name: 'AMEX', regex: '^3', supported: false },
  ];
  const state = after(listed(EARLY, TWIN, LATE), {
    type: actions.FETCH_CARDS_CONFIGURATION_SUCCESS,
    data,
  });
  const order = { ...anOrder(), supportedCardTypes };
  const withOrder = {
    ...state,
    order: { ...state.order, currentOrderId: order.id, items: { [order.id]: order } },
  };
  expect(tokens(selectors.getCards(withOrder).filter(({ isValid }) => isValid))).toEqual(valid);
});

test.each([
  ['prefers it', [{ ...TWIN, preferred: true }, LATE], '1', '1'],
  ['prefers another', [EARLY, TWIN, LATE], undefined, '9'],
  ['lacks it', [EARLY, LATE], undefined, '9'],
  ['prefers none', [TWIN, LATE], undefined, '5'],
])('a card was added, and the next list %s', (_name, list, preferred, byDefault) => {
  const state = after({ type: actions.COMPLETE_CARD_ADD_SUCCESS, data: TWIN }, listed(...list));
  expect(selectors.getPreferredCard(state)?.token).toBe(preferred);
  expect(selectors.getDefaultCard(state)?.token).toBe(byDefault);
});

test('an added card is listed once and takes the preference; the form keeps only the address', () => {
  const address = {
    street1: '1 Elm St',
    street2: '',
    city: 'Reno',
    state: 'NV',
    postcode: '89501',
    country: 'US',
  };
  const state = after(
    listed(EARLY, LATE),
    actions.updateBillingAddress(address),
    actions.newCardDetailsChanged({ cardNumber: '4242424242424242' }),
    { type: actions.COMPLETE_CARD_ADD_SUCCESS, data: LATE },
  );
  expect(selectors.getCards(state)).toMatchObject([
    { token: '5' },
    { token: '9', preferred: false },
  ]);
  expect(selectors.getDefaultCard(state)?.token).toBe('5');
  expect(selectors.getNewCard(state)).toEqual({ address });
});

const listFailed = { type: actions.LIST_CARDS_FAILURE, error: {} };
const removed = { type: actions.DELETE_CARD_SUCCESS };

test.each([
  ['before any list', [actions.resetNewCard()], true],
  ['after a failed list', [actions.listCards(), listFailed], false],
  ['while it is tried again', [listFailed, actions.listCards()], true],
  ['after a removal', [listed(EARLY), listFailed, removed], true],
  ['after a failed list that followed a removal', [listed(EARLY), removed, listFailed], false],
])('%s the first load is on: %s', (_name, sent, isOn) => {
  expect(selectors.getIsFirstFetching(after(...sent))).toBe(isOn);
});

test.each([
  [{ resultCode: 41 }, 'This card has insufficient funds.'],
  [{ resultCode: 'unknown' }, 'Sorry, we encountered a problem'],
  [
    { resultCode: 41, failure: { error: refusal('unable_to_process_order') } },
    'We’re unable to add this card to your account.',
  ],
  [{ failure: 'silent' }, undefined],
])('a tokenisation that fails with %j says %s', (fields, message) => {
  const state = after(actions.addCardError('earlier'), {
    type: actions.TOKENIZE_CARD_FAILURE,
    ...fields,
  });
  expect(selectors.getErrorMessage(state)).toBe(message);
});

test('moving on closes the failure of a completion, but not that of a challenge', () => {
  const failures = [
    { type: actions.COMPLETE_CARD_ADD_FAILURE, error: refusal('card_expiry') },
    { type: actions.THREEDS_USER_CANCEL },
  ];
  expect(selectors.getFailureMessage(after(...failures))).toMatch(/has expired/);
  expect(selectors.getFailureMessage(after(...failures, { type: 'error/CLEAR_ERROR' }))).toMatch(
    /cancelled/,
  );
  expect(
    selectors.getShowFailureModal(after(...failures, { type: 'CLOSE_ORDER_ERROR_MODAL' })),
  ).toBe(false);
});

test.each([
  ['US', '1 Elm St, Reno, NV, 89501, US'],
  ['AU', ''],
])('in %s the billing address starts as %j', (countryCode, line) => {
  const address = { line1: '1 Elm St', suburb: 'Reno', state: 'NV', postcode: '89501' };
  expect(
    selectors.getFormattedAddress(after(consumerWith({ countryCode, profile: { address } }))),
  ).toBe(line);
});

const wallet = (applePayAvailability: string) => ({
  type: 'SET_APPLE_PAY_AVAILABILITY',
  applePayAvailability,
});
const prefersWallet = { type: 'CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS' };
const prefersTindle = consumerWith({ preferredPaymentMethod: 'TINDLE_PAY' });
const hasTindle = {
  type: 'GET_CONSUMER_TINDLE_PAYMENT_REQUEST_SUCCESS',
  data: { tindlePaymentMethods: [{ tindletag: '$jo' }] },
};

test.each([
  ['APPLE_PAY', [wallet('available'), prefersWallet]],
  ['CREDIT_CARD', [wallet('availableNoUsablePaymentMethod'), prefersWallet]],
  ['TINDLE_PAY', [prefersTindle, hasTindle]],
  ['CREDIT_CARD', [prefersTindle]],
  ['CREDIT_CARD', [consumerWith({ preferredPaymentMethod: 'ACH_BANK_ACCOUNT' })]],
])('the kind in use is %s (%#)', (kind, sent) => {
  expect(getPreferredPaymentMethod(after(...sent))).toBe(kind);
});
