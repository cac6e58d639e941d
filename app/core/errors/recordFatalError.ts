import { logMessage, recordError } from '#/platform/measuring/crashLog';

/** For errors that leave the consumer with less than a working screen. Never fails its caller. */
export const recordFatalError = (error: unknown) => {
  logMessage('Fatal error');
  recordError(error);
};
