export const TIMEOUT_ERROR_CODE = 'timeout_error';
export const TIMEOUT_ERROR_MESSAGE = 'timeout';

/** The message of every loss of connection, whatever the platform's HTTP client calls it. */
export const NETWORK_ERROR_MESSAGE = 'Network request failed';

/** An access token with fewer whole seconds left is renewed before it is used. */
export const TOKEN_EXPIRY_THRESHOLD = 30;

/** Error key that slices keep when a failure carries no `errorCode` of the back-end. */
export const GENERIC_ERROR_CODE = 'generic_error';
