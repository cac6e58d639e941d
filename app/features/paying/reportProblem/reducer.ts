/*
 * Gathers a report while the consumer goes through its steps: reason, amount and date, photos,
 * description. Each step replaces its own fields and keeps the others, so steps can be repeated
 * and the last choice holds. No action here empties the whole form; only the photos can be cleared
 * by themselves.
 */
import type { AppAction } from '#/core/state/actions';
import * as types from './actions';
import { addPhotos, removePhoto } from './photos/photoList';
import type { ReportProblemForm } from './types';

const initialState: ReportProblemForm = {
  reason: null,
  reasonDetail: null,
  photos: null,
  subject: null,
  amount: null,
  expectedDate: null,
};

/**
 * Translates the four non-receipt reasons to the details sent with a report; the other reasons go
 * out under their own names.
 */
const NON_RECEIPT_DETAILS = {
  [types.NON_RECEIPT_REASON_1]: 'DELAY_WITH_DELIVERY',
  [types.NON_RECEIPT_REASON_2]: 'ORDER_CANCELED',
  [types.NON_RECEIPT_REASON_3]: 'CHARGED_NOT_FINALIZED',
  [types.NON_RECEIPT_REASON_4]: 'OTHER',
};

export const reportProblem = (
  state: ReportProblemForm | undefined = initialState,
  action: AppAction,
): ReportProblemForm => {
  switch (action.type) {
    // A first choice that a later one may refine: NOT_RECEIVED_GOODS followed by
    // NON_RECEIPT_REASON_2 ends as PRODUCT_NOT_RECEIVED with ORDER_CANCELED.
    case types.NOT_RECEIVED_GOODS:
      return { ...state, reason: 'ORDER_REFUND_RETURN', reasonDetail: action.type };
    case types.OUT_OF_STOCK:
    case types.MERCHANT_CANCELLED:
      return { ...state, reason: 'SINGLE_USE_CARD', reasonDetail: action.type };
    case types.NON_RECEIPT_REASON_1:
    case types.NON_RECEIPT_REASON_2:
    case types.NON_RECEIPT_REASON_3:
    case types.NON_RECEIPT_REASON_4:
      return {
        ...state,
        reason: 'PRODUCT_NOT_RECEIVED',
        reasonDetail: NON_RECEIPT_DETAILS[action.type],
      };
    case types.UPDATE_AMOUNT_AND_DATE:
      return { ...state, amount: action.amount, expectedDate: action.expectedDate };
    case types.SELECT_PHOTO_RESPONSE:
      return { ...state, photos: addPhotos(state.photos ?? [], action.data) };
    case types.REMOVE_PHOTO_ITEM:
      // Null stays null, but removing the last photo leaves an empty list.
      return { ...state, photos: state.photos && removePhoto(state.photos, action.data) };
    case types.CLEAR_PHOTO_SELECTION:
      return { ...state, photos: null };
    case types.DESCRIBE_PROBLEM_TEXT:
      return { ...state, subject: action.data };
    default:
      return state;
  }
};
