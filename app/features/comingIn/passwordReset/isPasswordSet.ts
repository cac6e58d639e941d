import { getErrorCode } from '#/core/errors/reportError';

/** Whether a second try is refused because the first one, whose answer was lost, has set the password. */
export const isPasswordSet = (refusal: unknown) => getErrorCode(refusal) === 'identical_password';
