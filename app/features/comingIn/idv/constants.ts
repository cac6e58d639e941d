export const IDV_FAILURE_CODES = {
  TRY_AGAIN: 'tryAgain',
  DUPLICATE_IDENTITY: 'duplicateIdentity',
  MAX_ATTEMPTS_REACHED: 'maxAttemptsReached',
  IDENTITY_CHECK_GATEWAY_ERROR: 'identityCheckGatewayError',
  TOO_MANY_REQUESTS: 'tooManyRequests',
} as const;
