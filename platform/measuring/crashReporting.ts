// For a failure that tells enough by itself, with tags and details; those of daily use are left out. One that only the
// steps before it explain goes to crashLog.ts.

import { nativeModule } from '../nativeModule';
import type { CrashReport, CrashReportingOptions, Transaction } from './crashReporting.types';
import { errorText } from './errorText';

interface NativeCrashReporting {
  init(options: Omit<CrashReportingOptions, 'beforeSend'>): void;
  send(report: CrashReport, stack: string): void;
  setTag(name: string, value: string): void;
  setUser(user: Record<string, string> | null): void;
  setContext(name: string, context: Record<string, unknown> | null): void;
  addBreadcrumb(breadcrumb: { category: string; message: string }): void;
  startTransaction(id: number, transaction: Record<string, unknown>): void;
  finishTransaction(id: number, status: number | null): void;
}

/**
 * Both the engine object and its tracker may be absent, in which case rejections aren't listened
 * for.
 */
interface Engine {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }): void;
}

const native = nativeModule<NativeCrashReporting>('SentryHelper');
/**
 * Lets every report through unchanged until `initCrashReporting` puts the app's filter here.
 */
let beforeSend: CrashReportingOptions['beforeSend'] = report => report;
let lastTransaction = 0;

export const captureException = (
  error: unknown,
  context: Pick<CrashReport, 'tags' | 'extra'> = {},
) => {
  // The filter sees the finished report and, as a hint, the thrown value itself, since the message
  // alone no longer shows its type.
  const report = beforeSend(
    { message: errorText(error), ...context },
    { originalException: error },
  );
  // A null from the filter ends it here. Values that aren't errors, and errors without a stack, go
  // out with an empty one.
  if (report) native?.send(report, (error instanceof Error && error.stack) || '');
};

/** What nobody catches. The platform handles it as before. */
const reportUncaught = () => {
  // Must be read before the new handler is set: read inside it, `handle` would be the new handler
  // itself and call itself without end.
  const handle = ErrorUtils.getGlobalHandler();
  // Reports first and passes the error on afterwards, so the report is handed over before the
  // earlier handler acts on a fatal error.
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    captureException(error);
    handle(error, isFatal);
  });
  // In development React Native listens itself, and shows them.
  if (__DEV__) return;
  const engine: Engine | null = HermesInternal;
  engine?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_, error) => captureException(error),
  });
};

/**
 * To be called once: a second call would wrap the handler again and report each uncaught error
 * twice. The filter stays on this side and the native module gets only the other options. It is
 * set before the listeners, so the first uncaught error already passes through it.
 */
export const initCrashReporting = ({ beforeSend: filter, ...options }: CrashReportingOptions) => {
  beforeSend = filter;
  native?.init(options);
  reportUncaught();
};

/**
 * Passes the same filter as errors do, but without a hint or a stack, since nothing was thrown.
 */
export const captureWarning = (message: string, eventId: string) => {
  const report = beforeSend({ message, level: 'warning', eventId });
  if (report) native?.send(report, '');
};

export const setCrashTag = (name: string, value: string) => native?.setTag(name, value);

export const setCrashUser = (user: Record<string, string> | null) => native?.setUser(user);

export const setCrashContext = (name: string, context: Record<string, unknown> | null) =>
  native?.setContext(name, context);

export const addBreadcrumb = (breadcrumb: { category: string; message: string }) =>
  native?.addBreadcrumb(breadcrumb);

export const startTransaction = (transaction: {
  name: string;
  op: string;
  data: Record<string, unknown>;
}): Transaction => {
  // The number ties the finish to its start on the native side, so transactions may overlap. The
  // first gets 1.
  const id = ++lastTransaction;
  // Stays null when no status is set before the finish; of several, the last one counts.
  let httpStatus: number | null = null;
  native?.startTransaction(id, transaction);
  return {
    setHttpStatus: status => {
      httpStatus = status;
    },
    finish: () => native?.finishTransaction(id, httpStatus),
  };
};
