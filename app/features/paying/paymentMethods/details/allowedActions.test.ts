import { setFlags } from '#/core/featureFlags/actions';
import type { RootState } from '#/core/state/types';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import type { PreferredPaymentMethod } from '#/features/account/consumer/types';
import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';
import type { CardRecord } from '#/features/paying/cards/types';
import { startSagas } from '#/test/sagaStore';
import type { SavedMethod } from '../types';
import { getAllowedActions, getRemovalRefusal } from './allowedActions';

const aCard = (preferred = false, token = 'one') => ({ token, preferred }) as CardRecord;
const anAccount = (fields: Partial<BankAccountRecord> = {}) =>
  ({ status: 'LINKED', preferred: false, numOfActiveOrders: 0, ...fields }) as BankAccountRecord;

const FLAGS = [
  'report-card',
  'remove-tin-dle-payment-enable',
  'apple-pay-servicing',
  'apple-pay-standard',
];

interface World {
  kind?: PreferredPaymentMethod;
  /** Where the consumer's record hasn't caught up yet. */
  consumersKind?: PreferredPaymentMethod;
  cards?: CardRecord[];
  accounts?: BankAccountRecord[];
  off?: string;
}

const stateOf = ({ kind = 'CREDIT_CARD', cards = [aCard()], ...world }: World): RootState => {
  const store = startSagas();
  const flags = FLAGS.map(flag => [flag, { enabled: flag !== world.off }]);
  const consumer = { preferredPaymentMethod: world.consumersKind ?? kind };
  [
    setFlags(Object.fromEntries(flags)),
    { type: 'SET_APPLE_PAY_AVAILABILITY', applePayAvailability: 'available' },
    { type: 'LIST_CARDS_SUCCESS', data: cards },
    { type: 'GET_BANK_ACCOUNTS_SAVED_SUCCESS', data: { accounts: world.accounts ?? null } },
    { type: FETCH_CONSUMER_SUCCESS, data: consumer },
  ].forEach(store.dispatch);
  const state = store.getState();
  return { ...state, cards: { ...state.cards, preferredPaymentMethod: kind } };
};

const BANK = { kind: 'ACH_BANK_ACCOUNT' } as const;
const TINDLE = { tindleTag: '$sam' };
const unlinked = (preferred: boolean) => anAccount({ status: 'UNLINKED', preferred });

test.each<[string, SavedMethod, World, string]>([
  ['a card', { card: aCard() }, {}, 'setPreferred remove report'],
  ['a card, reports off', { card: aCard() }, { off: 'report-card' }, 'setPreferred remove'],
  ['the preferred card', { card: aCard(true) }, {}, 'isPreferred report'],
  ['that card while a bank pays', { card: aCard(true) }, BANK, 'setPreferred remove report'],
  ['the first account', { bankAccount: anAccount({ preferred: true }) }, {}, 'setPreferred remove'],
  ['the account that pays', { bankAccount: anAccount({ preferred: true }) }, BANK, 'isPreferred'],
  ['an unlinked account', { bankAccount: unlinked(false) }, BANK, 'remove relink'],
  ['an unlinked account that pays', { bankAccount: unlinked(true) }, BANK, 'relink'],
  ['wallet pay', {}, {}, 'setPreferred'],
  ['preferred wallet pay', {}, { kind: 'APPLE_PAY' }, 'isPreferred'],
  ['Tindle Pay', TINDLE, {}, 'setPreferred remove'],
  ['Tindle Pay without a card', TINDLE, { cards: [] }, 'setPreferred'],
  ['Tindle Pay, removal off', TINDLE, { off: 'remove-tin-dle-payment-enable' }, 'setPreferred'],
  ['Tindle Pay, just replaced', TINDLE, { consumersKind: 'TINDLE_PAY' }, 'setPreferred'],
  [
    'Tindle Pay, just chosen',
    TINDLE,
    { kind: 'TINDLE_PAY', consumersKind: 'CREDIT_CARD' },
    'isPreferred',
  ],
])('what may be done with %s', (_, method, world, expected) => {
  const allowed = Object.entries(getAllowedActions(stateOf(world), method));
  expect(allowed.flatMap(([name, isOn]) => (isOn ? [name] : [])).join(' ')).toBe(expected);
});

test.each<[string, SavedMethod, World, string | null]>([
  [
    'the last card beside an account',
    { card: aCard() },
    { accounts: [anAccount()] },
    'removePaymentMethodFailureCardBottomSheet',
  ],
  [
    'one of two cards',
    { card: aCard() },
    { cards: [aCard(), aCard(false, 'two')], accounts: [anAccount()] },
    null,
  ],
  ['the last card, no account', { card: aCard() }, { accounts: [] }, null],
  ['the last card, accounts not fetched', { card: aCard() }, {}, null],
  [
    'an account that pays orders',
    { bankAccount: anAccount({ numOfActiveOrders: 1 }) },
    {},
    'removePaymentMethodFailureBottomSheet',
  ],
  ['an idle account', { bankAccount: anAccount() }, { accounts: [anAccount()] }, null],
])('whether the removal of %s is refused', (_, method, world, sheet) => {
  expect(getRemovalRefusal(stateOf(world), method)).toBe(sheet);
});
