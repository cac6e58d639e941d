import type { RootState } from '#/core/state/types';
import { initialState } from './reducer';
import {
  getCanRedeem,
  getCashbackOffersLocations,
  getMinRedeemBalance,
  getNextGoalBalance,
  getRedeemablePromotions,
} from './selectors';
import type { CashbackOfferLocation, CashbackState } from './types';

const money = (amount: string) => ({ amount, currency: 'USD' });

const stateOf = (cashback: Partial<CashbackState>) =>
  ({ cashback: { ...initialState, ...cashback } }) as RootState;

const campaignsOf = (...amounts: string[]) =>
  amounts.map(amount => ({ campaignId: amount, value: money(amount) }));

// As texts, "100.00" would come before "20.00".
const USUAL = ['100.00', '20.00', '10.00'];

test.each([
  [undefined, USUAL, '10.00', '10.00', false, []],
  ['5.00', USUAL, '10.00', '10.00', false, []],
  ['10.00', USUAL, '20.00', '10.00', true, ['10.00']],
  ['20.00', USUAL, '100.00', '10.00', true, ['20.00', '10.00']],
  ['100.00', USUAL, undefined, '10.00', true, USUAL],
  ['', USUAL, '10.00', '10.00', false, []],
  ['20.00', [], undefined, undefined, false, []],
])(
  'a balance of %s with promotions of %j: next goal %s, cheapest %s, can redeem %s: %j',
  (balance, amounts, goal, cheapest, canRedeem, redeemable) => {
    const state = stateOf({
      campaigns: campaignsOf(...amounts),
      balances: balance === undefined ? undefined : { currentBalance: money(balance) },
    });
    expect(getNextGoalBalance(state)?.amount).toBe(goal);
    expect(getMinRedeemBalance(state)?.amount).toBe(cheapest);
    expect(getCanRedeem(state)).toBe(canRedeem);
    expect(getRedeemablePromotions(state).map(({ value }) => value.amount)).toEqual(redeemable);
  },
);

test('each merchant is listed once, with the first of its shops', () => {
  const shops = ['b1', 'a1', 'b2', '71', '81', '72'].map(
    locationId => ({ locationId, merchantId: locationId[0] }) as CashbackOfferLocation,
  );
  const state = stateOf({ cashbackOfferLocations: shops });
  expect(getCashbackOffersLocations(state)?.map(({ locationId }) => locationId)).toEqual([
    '71',
    '81',
    'b1',
    'a1',
  ]);
  expect(getCashbackOffersLocations(stateOf({}))).toBeUndefined();
});
