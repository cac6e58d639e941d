// For a failure that only the steps before it explain: it is recorded with the log of the last actions, and never left
// out. Any other goes to crashReporting.ts.

import { nativeModule } from '../nativeModule';
import { errorText } from './errorText';

interface CrashLog {
  log(message: string): void;
  recordError(name: string, message: string, stack: string): void;
  setAttribute(name: string, value: string): void;
}

const native = nativeModule<CrashLog>('CrashlyticsHelper');

/** Adds a line to the log that travels with the next crash report. */
export const logMessage = (message: string) => native?.log(message);

export const recordError = (error: unknown) => {
  const { name, message, stack } = error instanceof Error ? error : new Error(errorText(error));
  native?.recordError(name, message, stack ?? '');
};

export const setCrashAttribute = (name: string, value: string) => native?.setAttribute(name, value);
