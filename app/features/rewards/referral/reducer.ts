import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import {
  GET_REFERRAL_CODE,
  GET_REFERRAL_CODE_FAILURE,
  GET_REFERRAL_CODE_SUCCESS,
  RESET_REFERRAL_LINK,
} from './actions';
import type { ReferralState } from './types';

const initialState: ReferralState = { isFetched: false, errorMessage: null };

export const referralReducer = (
  state: ReferralState | undefined = initialState,
  action: AppAction,
): ReferralState => {
  switch (action.type) {
    case GET_REFERRAL_CODE:
      return { ...state, isFetched: false, errorMessage: null };
    case GET_REFERRAL_CODE_SUCCESS:
      return {
        isFetched: true,
        referralCode: action.data?.response?.referralCode,
        errorMessage: null,
      };
    case GET_REFERRAL_CODE_FAILURE:
      return { isFetched: true, errorMessage: t('referralToFriend.defaultError') };
    case RESET_REFERRAL_LINK:
      return initialState;
    default:
      return state;
  }
};
