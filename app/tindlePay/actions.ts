/*
 * Defines the action that asks for the consumer's Tindle payment; it carries no fields.
 */
import { action, type NoFields } from '../state/actions';

export const GET_CONSUMER_TINDLE_PAYMENT_REQUEST = 'GET_CONSUMER_TINDLE_PAYMENT_REQUEST';

declare module '../state/actions' {
  interface ActionFields {
    [GET_CONSUMER_TINDLE_PAYMENT_REQUEST]: NoFields;
  }
}

export const getConsumerTindlePayment = () => action(GET_CONSUMER_TINDLE_PAYMENT_REQUEST);
