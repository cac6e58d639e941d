import { getPromoWalletEnabled } from '#/core/featureFlags/selectors';
import { noteChange } from '#/core/requests/freshness';
import { all, ask, put, select, selectState, takeAnybodys } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { fetchConsumerPromoWallet } from '#/features/account/consumer/actions';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { getSearchPoint } from '#/features/inStore/locations/selectors';
import {
  clearPreApprovalError,
  clearPreApprovalSummary,
} from '#/features/inStore/preApprovals/actions';
import { listCards } from '#/features/paying/cards/actions';
import { getCarbonOffsetStatus } from '#/features/rewards/carbonOffset/actions';
import { getCarbonOffsetEnabled } from '#/features/rewards/carbonOffset/selectors';
import { getCashbackOffersByLocationRoutine } from '#/features/rewards/cashback/actions';
import { getCashbackOffersLocations } from '#/features/rewards/cashback/selectors';
import { getLoyaltyGPC, getLoyaltyStatus, getOffers } from '#/features/rewards/loyalty/actions';
import {
  getFirstGPCId,
  getIsLoyaltyEnabled,
  getLoyaltyV2FeaturedOffersEnabled,
} from '#/features/rewards/loyalty/selectors';
import * as actions from '../actions';
import { getTotalOwed } from '../selectors';

/** Waits for every answer. */
export const loadWhatIsOwed = () =>
  all([
    ask(actions.listOrdersWithApiFilter(), [
      actions.LIST_ORDERS_SUCCESS,
      actions.LIST_ORDERS_FAILURE,
    ]),
    ask(actions.listOwingPaymentSchedules(), [
      actions.LIST_OWING_PAYMENT_SCHEDULES_SUCCESS,
      actions.LIST_OWING_PAYMENT_SCHEDULES_FAILURE,
    ]),
    ask(actions.getAmountDueSummary(), [
      actions.AMOUNT_DUE_SUMMARY_SUCCESS,
      actions.AMOUNT_DUE_SUMMARY_FAILURE,
    ]),
  ]);

/** The tab In-Store asks anew when it is looked at. */
export function* reloadAmountInStores(): Saga {
  yield* put(clearPreApprovalSummary());
  // Who was refused there may have paid what was overdue.
  yield* put(clearPreApprovalError());
}

export function* reloadAmountsToSpend(): Saga {
  yield* put(getCreditLimit());
  yield* reloadAmountInStores();
}

/**
 * All that a purchase or a refund changes on the tabs, which stay open below. Each way to buy or be refunded loads for
 * itself what is owed, and each look at a tab its earnings.
 */
export function* reloadTabs(): Saga {
  const state = yield* selectState();
  // What is on its way was asked for before.
  noteChange('orders');
  yield* reloadAmountsToSpend();
  if (getPromoWalletEnabled(state)) yield* put(fetchConsumerPromoWallet());
  if (getIsLoyaltyEnabled(state)) yield* put(getLoyaltyStatus());
  yield* put(getOffers(getLoyaltyV2FeaturedOffersEnabled(state), 'purchase'));
  // Some offers in stores can be used only once.
  const point = getSearchPoint(state);
  if (point && getCashbackOffersLocations(state))
    yield* put(getCashbackOffersByLocationRoutine.request(point.latitude, point.longitude));
  if (getFirstGPCId(state)) yield* put(getLoyaltyGPC());
  yield* put(getCarbonOffsetStatus(getCarbonOffsetEnabled(state)));
}

/** Perhaps nothing was bought: the tabs load anew only where the amount owed has changed. */
export function* doReloadAfterShopping(): Saga {
  if (!(yield* select(getIsAuthenticated))) return;
  noteChange('orders');
  const before = yield* select(getTotalOwed);
  const [, , answer] = yield* loadWhatIsOwed();
  let summary = answer;
  if (summary.type === actions.AMOUNT_DUE_SUMMARY_FAILURE) {
    yield* put(getCreditLimit());
    // The next look asks again. If another shop is left first, that run compares with the same amount.
    const next = yield* takeAnybodys([
      actions.AMOUNT_DUE_SUMMARY_SUCCESS,
      actions.RELOAD_AFTER_SHOPPING,
    ]);
    if (next.type === actions.RELOAD_AFTER_SHOPPING) return;
    summary = next;
  }
  const isSame = summary.data.total?.amount === before?.amount;
  // Who had no card may have given one at the checkout.
  if (!isSame) yield* put(listCards());
  yield* isSame ? put(getCreditLimit()) : reloadTabs();
}
