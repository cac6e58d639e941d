import { action, type NoFields } from '../state/actions';

export const NOT_RECEIVED_GOODS = 'NOT_RECEIVED_GOODS';

declare module '../state/actions' {
  interface ActionFields {
    [NOT_RECEIVED_GOODS]: NoFields;
  }
}

/** Starts the report of goods that didn't arrive. */
export const notReceivedGoods = () => action(NOT_RECEIVED_GOODS);
