import { nativeModule } from '../nativeModule';

interface CrashLog {
  log(message: string): void;
  recordError(name: string, message: string, stack: string): void;
  setAttribute(name: string, value: string): void;
}

const native = nativeModule<CrashLog>('CrashlyticsHelper');

/** Adds a line to the log that travels with the next crash report. */
export const logMessage = (message: string) => native?.log(message);

export const recordError = (error: unknown) => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  native?.recordError(name, message, stack ?? '');
};

export const setCrashAttribute = (name: string, value: string) => native?.setAttribute(name, value);
