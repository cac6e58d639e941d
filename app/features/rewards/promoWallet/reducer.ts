import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import {
  ADD_PROMO_CODE,
  ADD_PROMO_CODE_FAIL,
  ADD_PROMO_CODE_SUCCESS,
  CLEAR_PROMO_VERIFY_ACTION,
} from './actions';
import { isCodeRefused } from './isCodeRefused';
import { ADD_PROMO_CODE_CONTEXT_PROFILE, type PromoVerifyState } from './types';

const initialState: PromoVerifyState = {
  context: ADD_PROMO_CODE_CONTEXT_PROFILE,
  successMessage: null,
  errorMessage: null,
};

export const promoVerifyReducer = (
  state: PromoVerifyState | undefined = initialState,
  action: AppAction,
): PromoVerifyState => {
  switch (action.type) {
    case ADD_PROMO_CODE:
      return { ...state, successMessage: null, errorMessage: null };
    case ADD_PROMO_CODE_SUCCESS:
      return {
        context: action.context,
        successMessage: t('consumer.promoAdding.addSuccess'),
        errorMessage: null,
      };
    case ADD_PROMO_CODE_FAIL:
      return {
        context: action.context,
        errorMessage: t(
          isCodeRefused(action.error) ? 'consumer.promoAdding.addFail' : 'errors.default3',
        ),
        successMessage: null,
      };
    case CLEAR_PROMO_VERIFY_ACTION:
      return initialState;
    default:
      return state;
  }
};
