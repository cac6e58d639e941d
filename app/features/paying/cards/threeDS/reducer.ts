import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import * as actions from '../actions';
import { getCheckError } from '../cardErrors';
import type { CardsSliceState } from '../types';

const CHECK_OVER = { isPosting: false, threeDSIsVerifying: false, threeDSChallenge: null };

export const NO_FAILED_CHECK = { showThreeDSFailureModal: false, threeDSFailureMessage: null };

const failed = (threeDSFailureMessage: string) => ({
  ...CHECK_OVER,
  showThreeDSFailureModal: true,
  threeDSFailureMessage,
});

/** The part of the cards slice that follows a 3-D Secure check. */
export const threeDS = (state: CardsSliceState, action: AppAction): CardsSliceState => {
  switch (action.type) {
    case actions.THREEDS_INIT_REQUEST:
      return { ...state, ...NO_FAILED_CHECK, isPosting: true, threeDSOrigin: action.originPath };
    case actions.THREEDS_INIT_REQUEST_SUCCESS:
      return action.data?.challengeRequired
        ? {
            ...state,
            isPosting: false,
            threeDSChallenge: { ...state.threeDSChallenge, ...action.data },
          }
        : { ...state, ...CHECK_OVER, threeDSOrigin: null };
    case actions.THREEDS_INIT_REQUEST_FAILURE:
      return { ...state, ...failed(t('cards.threeDS.initFailed')), threeDSOrigin: null };
    case actions.THREEDS_FINALISE_REQUEST:
      return { ...state, isPosting: true, threeDSIsVerifying: true };
    case actions.THREEDS_FINALISE_REQUEST_SUCCESS:
      return { ...state, ...CHECK_OVER };
    case actions.THREEDS_FINALISE_REQUEST_FAILURE:
      return { ...state, ...failed(getCheckError(action.error)) };
    case actions.THREEDS_USER_CANCEL:
      // The origin stays: the flow that tells it of the cancel runs after this.
      return { ...state, ...failed(t('cards.threeDS.authenticationCancelled')) };
    default:
      return state;
  }
};
