/*
 * Declares the actions by which a dispute is reported and later cancelled, accepted or rejected,
 * with the fields that go with each. The seven reason constants serve twice: as the members of
 * ReasonType and as action types, so a reason is chosen by dispatching it. The report is gathered
 * step by step in the form state, and its request then names just the order. Each of the four
 * requests is paired with a success and a failure type.
 */
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { OrderId } from '#/features/paying/orders/types';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';
import type { DisputeId } from './types';

export const NOT_RECEIVED_GOODS = 'NOT_RECEIVED_GOODS';
export const OUT_OF_STOCK = 'OUT_OF_STOCK';
export const MERCHANT_CANCELLED = 'MERCHANT_CANCELLED';
export const NON_RECEIPT_REASON_1 = 'NON_RECEIPT_REASON_1';
export const NON_RECEIPT_REASON_2 = 'NON_RECEIPT_REASON_2';
export const NON_RECEIPT_REASON_3 = 'NON_RECEIPT_REASON_3';
export const NON_RECEIPT_REASON_4 = 'NON_RECEIPT_REASON_4';

export const UPDATE_AMOUNT_AND_DATE = 'UPDATE_AMOUNT_AND_DATE';
export const SELECT_PHOTO_RESPONSE = 'SELECT_PHOTO_RESPONSE';
export const REMOVE_PHOTO_ITEM = 'REMOVE_PHOTO_ITEM';
export const CLEAR_PHOTO_SELECTION = 'CLEAR_PHOTO_SELECTION';
export const DESCRIBE_PROBLEM_TEXT = 'DESCRIBE_PROBLEM_TEXT';

export const REPORT_PROBLEM_REQUEST = 'REPORT_PROBLEM_REQUEST';
export const REPORT_PROBLEM_SUCCESS = 'REPORT_PROBLEM_SUCCESS';
export const REPORT_PROBLEM_FAILURE = 'REPORT_PROBLEM_FAILURE';

export const CANCEL_DISPUTE_REQUEST = 'CANCEL_DISPUTE_REQUEST';
export const CANCEL_DISPUTE_SUCCESS = 'CANCEL_DISPUTE_SUCCESS';
export const CANCEL_DISPUTE_FAILURE = 'CANCEL_DISPUTE_FAILURE';

export const ACCEPT_DISPUTE_REQUEST = 'ACCEPT_DISPUTE_REQUEST';
export const ACCEPT_DISPUTE_SUCCESS = 'ACCEPT_DISPUTE_SUCCESS';
export const ACCEPT_DISPUTE_FAILURE = 'ACCEPT_DISPUTE_FAILURE';

export const REJECT_DISPUTE_REQUEST = 'REJECT_DISPUTE_REQUEST';
export const REJECT_DISPUTE_SUCCESS = 'REJECT_DISPUTE_SUCCESS';
export const REJECT_DISPUTE_FAILURE = 'REJECT_DISPUTE_FAILURE';

export type ReasonType =
  | typeof NOT_RECEIVED_GOODS
  | typeof OUT_OF_STOCK
  | typeof MERCHANT_CANCELLED
  | typeof NON_RECEIPT_REASON_1
  | typeof NON_RECEIPT_REASON_2
  | typeof NON_RECEIPT_REASON_3
  | typeof NON_RECEIPT_REASON_4;

/**
 * Merges these entries into the shared ActionFields, which types actions made elsewhere too.
 * Extending Record<ReasonType, NoFields> gives each reason an entry without fields, so a reason
 * added to the union needs no line of its own here.
 */
declare module '#/core/state/actions' {
  interface ActionFields extends Record<ReasonType, NoFields> {
    [UPDATE_AMOUNT_AND_DATE]: { amount: string; expectedDate: string };
    [SELECT_PHOTO_RESPONSE]: { data: PickedPhoto[] };
    /**
     * A position in the photo list, counted from 0.
     */
    [REMOVE_PHOTO_ITEM]: { data: number };
    [CLEAR_PHOTO_SELECTION]: NoFields;
    [DESCRIBE_PROBLEM_TEXT]: { data: string };
    /**
     * Reason, amount, text and photos aren't carried here; the reducer has gathered them in the
     * form.
     */
    [REPORT_PROBLEM_REQUEST]: { orderId: OrderId };
    [REPORT_PROBLEM_SUCCESS]: Success;
    [REPORT_PROBLEM_FAILURE]: Failure;
    [CANCEL_DISPUTE_REQUEST]: { id: DisputeId };
    [CANCEL_DISPUTE_SUCCESS]: Success;
    [CANCEL_DISPUTE_FAILURE]: Failure;
    [ACCEPT_DISPUTE_REQUEST]: { id: DisputeId };
    [ACCEPT_DISPUTE_SUCCESS]: Success;
    [ACCEPT_DISPUTE_FAILURE]: Failure;
    /**
     * Unlike a report, a rejection brings its text and photos along and doesn't go through the
     * form.
     */
    [REJECT_DISPUTE_REQUEST]: { id: DisputeId; text: string; photos: PickedPhoto[] };
    [REJECT_DISPUTE_SUCCESS]: Success;
    [REJECT_DISPUTE_FAILURE]: Failure;
  }
}

/** Starts the report of goods that didn't arrive. */
export const notReceivedGoods = () => action(NOT_RECEIVED_GOODS);
