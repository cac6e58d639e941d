import { t } from '#/core/i18n/I18n';
import { showInCardTab } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import {
  CREATE_LUMORA_CARD_FAILURE,
  type CREATE_LUMORA_CARD_REQUEST,
  CREATE_LUMORA_CARD_SUCCESS,
} from '../actions';
import { failureToast } from '../errorToasts';
import { resumeSignUp } from '../setUp/releaseSignUp';

/** Holds its watcher until the answer, so that a screen that asks twice makes one card. */
export function* doCreateLumoraCard({
  cardPolicyAgree,
}: Action<typeof CREATE_LUMORA_CARD_REQUEST>): Saga {
  const hasLeft = watchLeaving();
  const { type } = yield* request({
    apiFunction: apiEndpoints.doCreateLumoraCardRequest,
    apiArgumentsArray: [cardPolicyAgree, yield* select(getShouldShowMemberActive)],
    successType: CREATE_LUMORA_CARD_SUCCESS,
    failureType: CREATE_LUMORA_CARD_FAILURE,
  });
  if (type === CREATE_LUMORA_CARD_FAILURE && !hasLeft()) yield* showTryAgainError();
}

export function* showTryAgainError(): Saga {
  if (yield* resumeSignUp()) {
    yield* put(failureToast(t('POS.card.lumoraCard.reducer.CREATE_LUMORA_CARD_FAILURE')));
  } else if (yield* select(getIsAuthenticated)) {
    NavigationService.dispatch(showInCardTab('lumoraCardTryAgainError'));
  }
}
