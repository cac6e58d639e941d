import { action, type Failure, type NoFields, type Success } from '../state/actions';
import type { CardConfigurationEntry, CardParams, ResultCode } from './types';

export const FETCH_CARDS_CONFIGURATION_REQUEST = 'FETCH_CARDS_CONFIGURATION_REQUEST';
export const FETCH_CARDS_CONFIGURATION_SUCCESS = 'FETCH_CARDS_CONFIGURATION_SUCCESS';
export const FETCH_CARDS_CONFIGURATION_FAILURE = 'FETCH_CARDS_CONFIGURATION_FAILURE';

export const COMPLETE_CARD_ADD_SUCCESS = 'COMPLETE_CARD_ADD_SUCCESS';
export const COMPLETE_CARD_ADD_FAILURE = 'COMPLETE_CARD_ADD_FAILURE';

/** Starts a tokenisation. It ends with one of the last two; the two before them tell of the request alone. */
export const TOKENIZE_CARD_REQUEST = 'TOKENIZE_CARD_REQUEST';
export const TOKENIZE_CARD_REQUEST_SUCCESS = 'TOKENIZE_CARD_REQUEST_SUCCESS';
export const TOKENIZE_CARD_REQUEST_FAILURE = 'TOKENIZE_CARD_REQUEST_FAILURE';
export const TOKENIZE_CARD_SUCCESS = 'TOKENIZE_CARD_SUCCESS';
export const TOKENIZE_CARD_FAILURE = 'TOKENIZE_CARD_FAILURE';

/** The consumer closed the security-code entry. */
export const CVV_CANCELLED = 'CVV_CANCELLED';

declare module '../state/actions' {
  interface ActionFields {
    [FETCH_CARDS_CONFIGURATION_REQUEST]: NoFields;
    [FETCH_CARDS_CONFIGURATION_SUCCESS]: Success<CardConfigurationEntry[]>;
    [FETCH_CARDS_CONFIGURATION_FAILURE]: Failure;
    [COMPLETE_CARD_ADD_SUCCESS]: Success;
    [COMPLETE_CARD_ADD_FAILURE]: Failure;
    [TOKENIZE_CARD_REQUEST]: { cardParams?: CardParams; shouldComplete?: boolean };
    [TOKENIZE_CARD_REQUEST_SUCCESS]: Success<{ resultCode?: ResultCode }>;
    [TOKENIZE_CARD_REQUEST_FAILURE]: Failure;
    [TOKENIZE_CARD_SUCCESS]: NoFields;
    [TOKENIZE_CARD_FAILURE]: { failure?: Failure | 'silent'; resultCode?: ResultCode };
    [CVV_CANCELLED]: NoFields;
  }
}

/** Which card schemes the service accepts. */
export const fetchCardsConfiguration = () => action(FETCH_CARDS_CONFIGURATION_REQUEST);
