/*
 * Keeps the crash log in the browser's memory and sends errors and attributes to the shared record
 * of calls.
 */
import { recordCall } from './calls.web';
import { errorText } from './errorText';

const LIMIT = 200;
const lines: string[] = [];

export const logMessage = (message: string) => {
  lines.push(message);
  // The 201st line pushes out the oldest, so the latest 200 remain in order.
  if (lines.length > LIMIT) lines.shift();
};

export const loggedMessages = (): readonly string[] => lines;

export const recordError = (error: unknown) => {
  recordCall('crashLog', 'recordError', errorText(error));
  // oxlint-disable-next-line no-console -- developers read it in the browser's console
  if (__DEV__ && process.env.NODE_ENV !== 'test') console.error(error);
};

export const setCrashAttribute = (name: string, value: string) =>
  recordCall('crashLog', 'setAttribute', name, value);
