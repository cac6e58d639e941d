import { getErrorCode } from '#/core/errors/reportError';

/** Of a refusal, where the same password may have been sent before. */
export const isPasswordSet = (refusal: unknown) => getErrorCode(refusal) === 'identical_password';
