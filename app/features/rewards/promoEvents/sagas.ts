/*
 * Runs the two back-end calls behind the promo actions and reports each as a success or a failure.
 * After a successful check, a second action switches the tooltip on, but only for a promotion made
 * up of texts.
 */
import { SHOP_DIRECTORY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { put, takeLatest } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import * as actions from './actions';
import type { AssignedPromotion } from './types';

function* doListPromoEvents(): Saga {
  yield* request({
    type: SHOP_DIRECTORY_REQUEST,
    apiFunction: apiEndpoints.doListActivePromoEvents,
    successType: actions.LIST_PROMO_EVENTS_SUCCESS,
    failureType: actions.LIST_PROMO_EVENTS_FAILURE,
  });
}

/** One with other values than texts isn't announced. */
const validateAssignedPromotion = (promotion?: AssignedPromotion | null) => {
  // A missing or empty promotion has no values and fails, as does { title: 'A', limit: 1 } because
  // of its number.
  const values = Object.values(promotion ?? {});
  return values.length > 0 && values.every(value => typeof value === 'string');
};

function* doCheckActivePromotions(): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doCheckActivePromotions,
    successType: actions.CHECK_ACTIVE_PROMOTIONS_SUCCESS,
    failureType: actions.CHECK_ACTIVE_PROMOTIONS_FAILURE,
  });
  // The type check also narrows the outcome, which is what allows its data to be read.
  if (
    outcome.type === actions.CHECK_ACTIVE_PROMOTIONS_SUCCESS &&
    validateAssignedPromotion(outcome.data.latestAssignedPromotion)
  )
    yield* put({ type: actions.SHOW_PROMO_TOOLTIP });
}

export function* promoEventsRoot(): Saga {
  // takeLatest cancels a run that is still going when the same action comes again, so the newest
  // request wins.
  yield* takeLatest(actions.LIST_PROMO_EVENTS_REQUEST, doListPromoEvents);
  yield* takeLatest(actions.CHECK_ACTIVE_PROMOTIONS, doCheckActivePromotions);
}
