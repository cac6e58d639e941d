import { initialiseLocale } from '#/core/i18n/locale';
import type { AppAction } from '#/core/state/actions';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import { EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE as EXCHANGE_FAILURE } from '#/features/paying/applePay/actions';
import { TOKENIZE_CARD_FAILURE } from '#/features/paying/cards/actions';
import * as actions from './actions';
import { preApprovals } from './reducer';

const run = (...sent: object[]) => (sent as AppAction[]).reduce(preApprovals, undefined)!;
const refused = (errorCode?: string, status = 412) => ({ error: status, json: { errorCode } });
const summary = (data: object) => ({ type: actions.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS, data });
const card = (card_type: string) => ({ json: { data: { card_type } } });

beforeAll(() => initialiseLocale('NORTH_AMERICA'));
afterEach(() => jest.useRealTimers());

test('a summary without an expiry lives 15 minutes, and no longer when it comes again', () => {
  jest.useFakeTimers({ now: Date.parse('2030-01-01T10:00:00Z') });
  const first = run(summary({ id: 'a' }));
  jest.advanceTimersByTime(60_000);
  const expiryAfter = (data: object) =>
    preApprovals(first, summary(data) as AppAction).preApprovalSummary?.expiresAt;

  expect(expiryAfter({ id: 'a' })).toBe('2030-01-01T10:15:00.000Z');
  expect(expiryAfter({ id: 'b' })).toBe('2030-01-01T10:16:00.000Z');
  expect(expiryAfter({ id: 'b', expiresAt: '2030-01-01T10:05:00Z' })).toBe('2030-01-01T10:05:00Z');
});

test.each([
  [[]],
  [
    [
      { id: 'b', status: 'CANCELLED' },
      { id: 'a', status: 'ACTIVATED' },
    ],
  ],
])('only the newest pre-approval counts, while it is active: %j', data => {
  const created = {
    type: actions.CREATE_PRE_APPROVAL_SUCCESS,
    data: { id: 'a', status: 'ACTIVATED', repaymentContract: {} },
  };
  expect(run(created, { type: actions.GET_CURRENT_PRE_APPROVAL_SUCCESS, data })).toMatchObject({
    preApproval: null,
    repaymentContract: null,
  });
});

test('what cancels one pre-approval leaves the next', () => {
  const created = { type: actions.CREATE_PRE_APPROVAL_SUCCESS, data: { id: 'b' } };
  const cancelled = { type: actions.CANCEL_PRE_APPROVAL_SUCCESS, preApprovalId: 'a' };
  expect(run(created, cancelled).preApproval).toEqual({ id: 'b' });
});

test.each<[object, string | undefined, RegExp]>([
  [actions.createPreApprovalFailure(refused('card_expiry')), 'Update now', /has expired/],
  [actions.createPreApprovalFailure(refused('unheard_of')), 'Contact us', /^Something went wrong/],
  [
    { type: actions.CANCEL_PRE_APPROVAL_FAILURE, error: refused('not_found') },
    undefined,
    /couldn't cancel/,
  ],
  [
    { type: actions.CANCEL_PRE_APPROVAL_FAILURE, error: refused() },
    undefined,
    /encountered a problem/,
  ],
  [{ type: TOKENIZE_CARD_FAILURE, resultCode: 41 }, 'Update now', /insufficient funds/],
  [{ type: EXCHANGE_FAILURE, error: card('PREPAID') }, 'Update now', /^Prepaid cards/],
  [
    { type: EXCHANGE_FAILURE, error: { error: card('LUMORA') } },
    'Update now',
    /Card cannot be used/,
  ],
  [{ type: EXCHANGE_FAILURE, error: refused() }, 'Update now', /transaction has failed/],
  [getLumoraCardRoutine.failure(refused('x', 500)), undefined, /failed to get the .* Card details/],
])('the error of %j', (failure, label, message) => {
  const { error } = run(failure);
  expect(error?.message).toMatch(message);
  expect(error?.label).toBe(label);
});

test.each([
  ['having no service card', getLumoraCardRoutine.failure(refused('not_found', 404))],
  ['a wallet’s lost token', { type: EXCHANGE_FAILURE, error: refused('x', 500) }],
])('%s is no error', (_name, failure) => {
  expect(run(failure).error).toBeNull();
});
