import { getErrorCodeFromAction } from '#/core/errors/errorMessages';
import { readMark, writeMark } from '#/core/helpers/marks';
import { closeScreens } from '#/core/navigation/presence';
import { MOBILE_API_PROXY_REQUEST } from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { call, put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { addNotificationItem } from '#/features/account/notices/actions';
import { isForRewards } from '#/features/service/links/deepLinkRules';
import * as actions from '../actions';
import {
  HAS_SHOWN_IN_APP_BROWSER_LOYALTY_OFFER_TOAST,
  HAS_SHOWN_LOYALTY_HUB_TUTORIAL,
  IS_A_NON_HELD_OUT_USER,
  LAST_LOYALTY_TIER_UNLOCKED_ID,
  NOT_FOUND,
} from '../constants';
import { getCurrentTier, getIsLoyaltyEnabled } from '../selectors';

function* announceNewTier(): Saga {
  const lastId = yield* call(readMark, LAST_LOYALTY_TIER_UNLOCKED_ID);
  const tierId = (yield* select(getCurrentTier))?.tierId;
  if (!tierId || !(yield* select(getIsLoyaltyEnabled))) return;
  if (Number.parseInt(tierId, 10) > Number.parseInt(lastId ?? '', 10)) {
    yield* put(actions.updateShowUnlockedTierBottomSheet(true));
    yield* put(addNotificationItem({ text: 'New Tier Unlocked', channel: 'loyalty' }));
  }
  yield* call(writeMark, LAST_LOYALTY_TIER_UNLOCKED_ID, tierId);
}

export function* doGetLoyaltyStatus(): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doLoyaltyStatusRequest,
    successType: actions.GET_LOYALTY_STATUS_SUCCESS,
    failureType: actions.GET_LOYALTY_STATUS_FAILURE,
    // A payment earns points.
    reads: ['loyalty', 'orders'],
  });
  if (outcome.type === actions.GET_LOYALTY_STATUS_FAILURE) {
    // A device that has seen the program keeps it through other failures.
    const wasNotHeldOut = yield* call(readMark, IS_A_NON_HELD_OUT_USER);
    const isUnknown = getErrorCodeFromAction(outcome) === NOT_FOUND;
    yield* put(actions.setLoyaltyUserAsHeldOut(isUnknown || !wasNotHeldOut));
    // A link that starts the app opens such a page before it is known to be empty for this consumer.
    if (isUnknown) closeScreens(isForRewards);
    return;
  }
  yield* call(writeMark, IS_A_NON_HELD_OUT_USER, true);
  if (!(yield* call(readMark, HAS_SHOWN_LOYALTY_HUB_TUTORIAL))) {
    yield* put(actions.updateShowHubTutorial(true));
    yield* put(addNotificationItem({ text: 'Tutorial', channel: 'loyalty' }));
  }
  if (!(yield* call(readMark, HAS_SHOWN_IN_APP_BROWSER_LOYALTY_OFFER_TOAST))) {
    yield* put(actions.updateShowInAppBrowserOfferToast(true));
  }
  yield* call(announceNewTier);
}
