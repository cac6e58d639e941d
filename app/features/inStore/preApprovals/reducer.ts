import { CLEAR_ERROR } from '#/core/errors/actions';
import { asApiError } from '#/core/errors/asApiError';
import { isRefusal } from '#/core/errors/isRefusal';
import { t } from '#/core/i18n/I18n';
import type { Failure } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import { getLumoraCardRoutine } from '#/features/inStore/lumoraCard/actions';
import { SET_ALIGN_PAY_DAY_SUCCESS } from '#/features/paying/alignPayDay/actions';
import {
  CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS,
  EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE,
} from '#/features/paying/applePay/actions';
import {
  COMPLETE_CARD_ADD_SUCCESS,
  TOKENIZE_CARD_FAILURE,
  UPDATE_PREFERRED_CARD_SUCCESS,
} from '#/features/paying/cards/actions';
import { getTokenizeError } from '#/features/paying/cards/cardErrors';
import { CHANGE_NPUF_ENROLLMENT_SUCCESS } from '#/features/rewards/loyalty/actions';
import * as types from './actions';
import { getExpiry } from './expiry';
import { preApprovalsActionErrorMap as errors } from './preApprovalsActionErrorMap';
import { isPreApprovalActive } from './selectors';
import type { PreApprovalRecord, PreApprovalState } from './types';

const initialState: PreApprovalState = {
  preApproval: null,
  preApprovalSummary: null,
  repaymentContract: null,
  error: null,
};

/** None without an answer: nobody knows then that it "didn't go through". */
const codeOf = ({ error }: Failure) =>
  isRefusal(error) ? asApiError(error).json?.errorCode : undefined;

const hold = (preApproval: PreApprovalRecord | null) => ({
  preApproval,
  repaymentContract: preApproval?.repaymentContract ?? null,
});

type ExchangeRefusal = { json?: { data?: { card_type?: string } }; error?: unknown };

const getCardType = (error: unknown) => {
  const [outer, inner]: ExchangeRefusal[] = [Object(error), Object(asApiError(error).error)];
  return outer.json?.data?.card_type ?? inner.json?.data?.card_type;
};

export const preApprovals = reducerOf(initialState, (state, action) => {
  switch (action.type) {
    case types.GET_CURRENT_PRE_APPROVAL_SUCCESS: {
      const [newest] = action.data;
      return { ...hold(isPreApprovalActive(newest) ? newest : null), error: null };
    }
    case types.GET_CURRENT_PRE_APPROVAL_FAILURE: {
      const error = errors.GET_CURRENT_PRE_APPROVAL_FAILURE(codeOf(action));
      return { error: { ...error, mayPass: true } };
    }
    case types.CREATE_PRE_APPROVAL_SUMMARY_SUCCESS:
      return {
        preApprovalSummary: {
          ...action.data,
          expiresAt: getExpiry(action.data, state.preApprovalSummary),
        },
        error: null,
      };
    case types.CREATE_PRE_APPROVAL_SUMMARY_FAILURE: {
      const error = errors.CREATE_PRE_APPROVAL_SUMMARY_FAILURE(codeOf(action));
      return { ...hold(null), error: { ...error, mayPass: !isRefusal(action.error) } };
    }
    case types.CREATE_PRE_APPROVAL_SUCCESS:
      return { ...hold(action.data), preApprovalSummary: null, error: null };
    case types.CREATE_PRE_APPROVAL_FAILURE:
      return { error: errors.CARD_PRE_APPROVAL_FLOW_FAILURE(codeOf(action)) };
    case types.CANCEL_PRE_APPROVAL_SUCCESS: {
      // Another one may stand by now.
      const isHeld = state.preApproval?.id === action.preApprovalId;
      return { ...(isHeld && { preApproval: null, preApprovalSummary: null }), error: null };
    }
    case types.CANCEL_PRE_APPROVAL_FAILURE:
      return {
        preApproval: null,
        preApprovalSummary: null,
        error: errors.CANCEL_PRE_APPROVAL_FAILURE(codeOf(action)),
      };
    case types.CLEAR_PRE_APPROVAL:
      return { preApproval: null };
    case types.CLEAR_PRE_APPROVAL_SUMMARY:
    case CHANGE_PREFERRED_PAYMENT_METHOD_TO_APPLE_PAY_SUCCESS:
    case UPDATE_PREFERRED_CARD_SUCCESS:
    case COMPLETE_CARD_ADD_SUCCESS:
    case SET_ALIGN_PAY_DAY_SUCCESS:
    case CHANGE_NPUF_ENROLLMENT_SUCCESS:
      return { preApprovalSummary: null };
    case types.CLEAR_PRE_APPROVAL_ERROR:
    case CLEAR_ERROR:
      return { error: null };
    case getLumoraCardRoutine.FAILURE: {
      const { error: status, json } = asApiError(action.payload);
      const isHeld = Boolean(state.preApproval ?? state.preApprovalSummary);
      // What is held can be paid with, where there is no news of the card.
      if (status === 404 || (isHeld && !isRefusal(action.payload))) return undefined;
      const message = t('preApprovals.reducer.errors.lumoracard/GET_LUMORA_CARD/FAILURE.default');
      return { error: { key: json?.errorCode, message, mayPass: true } };
    }
    // Where the vault didn't answer, the method isn't to blame, and an error would turn the pay button off.
    case EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE: {
      const cardType = getCardType(action.error);
      if (!cardType && !isRefusal(action.error)) return { error: null };
      return { error: errors.EXCHANGE_APPLE_PAY_TOKEN_FOR_PAYMENT_TOKEN_FAILURE(cardType) };
    }
    case TOKENIZE_CARD_FAILURE:
      return { error: action.resultCode === 'unknown' ? null : getTokenizeError(action) };
    default:
      return undefined;
  }
});
