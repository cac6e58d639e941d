import { isRefusal } from '#/core/errors/isRefusal';
import { SWITCH_TAB } from '#/core/navigation/actions';
import { action, type AppAction } from '#/core/state/actions';
import { fork, put, race, select, take, takeAnybodys, until } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  FETCH_CONSUMER_PROMO_WALLET_FAILURE,
  fetchConsumerPromoWallet,
} from '#/features/account/consumer/actions';
import { GET_CREDIT_LIMIT_FAILURE, getCreditLimit } from '#/features/account/creditLimit/actions';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { getIdleTime } from '#/features/comingIn/auth/session/idleTime';
import { INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as orders from '#/features/paying/orders/actions';
import { getFailureText } from '#/features/paying/orders/payment/paymentHelpers';
import { getOrdersState } from '#/features/paying/orders/selectors';
import {
  GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED,
  getConsumerTindlePayment,
} from '#/features/paying/tindlePay/actions';
import { getCashbackStatusRoutine } from '#/features/rewards/cashback/actions';
import * as loyalty from '#/features/rewards/loyalty/actions';
import {
  GET_MEMBERSHIP_STATUS_FAILURE,
  getMembershipStatus,
} from '#/features/rewards/membership/actions';
import { deviceActions } from '#/features/service/device/actions';
import {
  LIST_CATEGORY_CHIPS_FAILURE,
  LIST_CATEGORY_CHIPS_REQUEST,
} from '#/features/shopping/stores/categories/actions';

/** What is loaded once, after a log-in or by a tab that stays open, and only read: its failure, and how to ask for it. */
const reads = [
  [GET_CREDIT_LIMIT_FAILURE, getCreditLimit],
  [orders.LIST_OWING_PAYMENT_SCHEDULES_FAILURE, orders.listOwingPaymentSchedules],
  [orders.AMOUNT_DUE_SUMMARY_FAILURE, orders.getAmountDueSummary],
  [FETCH_CONSUMER_PROMO_WALLET_FAILURE, fetchConsumerPromoWallet],
  [GET_CONSUMER_TINDLE_PAYMENT_REQUEST_FAILED, getConsumerTindlePayment],
  [getCashbackStatusRoutine.FAILURE, () => getCashbackStatusRoutine.request()],
  [loyalty.GET_LOYALTY_STATUS_FAILURE, loyalty.getLoyaltyStatus],
  [loyalty.GET_LOYALTY_GPC_FAILURE, loyalty.getLoyaltyGPC],
  [loyalty.GET_OFFERS_FAILURE, () => loyalty.getOffers(true)],
  [loyalty.GET_NUVRA_AFFILIATE_OFFERS_FAILURE, () => loyalty.getNuvraAffiliateOffers(true)],
  [GET_MEMBERSHIP_STATUS_FAILURE, getMembershipStatus],
  [LIST_CATEGORY_CHIPS_FAILURE, () => action(LIST_CATEGORY_CHIPS_REQUEST)],
] as const;

const askAtNextLook = untilSignOut(function* askLater(question: AppAction): Saga {
  yield* take([SWITCH_TAB, deviceActions.APP_DID_ENTER_FOREGROUND]);
  // A sleeping phone's session may have to end first, and the notice of a failed payment to be read: a load closes it.
  yield* until(state => getIdleTime() < INACTIVITY_LIMIT && !getFailureText(getOrdersState(state)));
  yield* put(question);
});

function* watchRead([failure, read]: (typeof reads)[number]): Saga {
  while (true) {
    const failed = yield* takeAnybodys(failure);
    // Tabs ask once more as the session ends, and what was refused would be refused again.
    if (!(yield* select(getIsAuthenticated))) continue;
    if (isRefusal('payload' in failed ? failed.payload : failed.error)) continue;
    const question = read();
    yield* race({ look: askAtNextLook(question), asked: takeAnybodys(question.type) });
  }
}

/** A tab that stays open would lack until the next start what one lost call was to bring. */
export function* watchFailedReads(): Saga {
  for (const read of reads) yield* fork(watchRead, read);
}
