/*
 * Two sagas for making a card: one sends the request and turns its outcome into a success or
 * failure action, the other takes a signed-in consumer to the card tab's try-again error.
 */
import { getIsAuthenticated } from '../../auth/selectors';
import { getShouldShowMemberActive } from '../../membership/activeMemberSelectors';
import { resetToLumoraCardTabRoute } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LUMORA_REQUEST } from '../../requests/actionTypes';
import { apiEndpoints } from '../../requests/apiEndpoints';
import { request } from '../../requests/request';
import type { Action } from '../../state/actions';
import { select } from '../../state/effects';
import type { Saga } from '../../state/types';
import {
  CREATE_LUMORA_CARD_FAILURE,
  type CREATE_LUMORA_CARD_REQUEST,
  CREATE_LUMORA_CARD_SUCCESS,
} from '../actions';

/** Holds its watcher until the answer, so that a screen that asks twice makes one card. */
export function* doCreateLumoraCard({
  cardPolicyAgree,
}: Action<typeof CREATE_LUMORA_CARD_REQUEST>): Saga {
  // The inner `select` runs while the arguments are being built, so the membership flag is the one
  // that holds just before the request goes out. `yield*` then keeps this saga here until the
  // request saga has finished.
  yield* request({
    type: LUMORA_REQUEST,
    apiFunction: apiEndpoints.doCreateLumoraCardRequest,
    apiArgumentsArray: [cardPolicyAgree, yield* select(getShouldShowMemberActive)],
    successType: CREATE_LUMORA_CARD_SUCCESS,
    failureType: CREATE_LUMORA_CARD_FAILURE,
  });
}

export function* showTryAgainError(): Saga {
  // Without a signed-in consumer nothing happens, and the navigation stays where it is.
  if (yield* select(getIsAuthenticated)) {
    NavigationService.dispatch(resetToLumoraCardTabRoute('lumoraCardTryAgainError'));
  }
}
