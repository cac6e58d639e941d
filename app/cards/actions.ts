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

/** Which card schemes the service accepts. */
export const fetchCardsConfiguration = () => ({ type: FETCH_CARDS_CONFIGURATION_REQUEST });
