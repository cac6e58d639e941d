/*
 * Browser form of crash reporting: reports pass the app's filter as on a device, but end in the
 * shared record of calls. Tags, user, context and breadcrumbs are recorded directly. It installs
 * no listeners for uncaught errors, so only what the app hands over appears.
 */
import { recordCall } from './calls.web';
import type { CrashReport, CrashReportingOptions, Transaction } from './crashReporting.types';
import { errorText } from './errorText';

const service = 'crashReporting';
/**
 * Until the app sets its filter, reports pass unchanged.
 */
let beforeSend: CrashReportingOptions['beforeSend'] = report => report;

export const initCrashReporting = ({ beforeSend: filter, ...options }: CrashReportingOptions) => {
  beforeSend = filter;
  // Only the environment and the sample rate are noted from the options.
  recordCall(service, 'init', options.environment, options.tracesSampleRate);
};

export const captureException = (
  error: unknown,
  context: Pick<CrashReport, 'tags' | 'extra'> = {},
) => {
  const report = beforeSend(
    { message: errorText(error), ...context },
    { originalException: error },
  );
  // A dropped report leaves no trace in the record.
  if (report) recordCall(service, 'captureException', report);
};

export const captureWarning = (message: string, eventId: string) => {
  const report = beforeSend({ message, level: 'warning', eventId });
  if (report) recordCall(service, 'captureMessage', report);
};

export const setCrashTag = (name: string, value: string) =>
  recordCall(service, 'setTag', name, value);

export const setCrashUser = (user: Record<string, string> | null) =>
  recordCall(service, 'setUser', user);

export const setCrashContext = (name: string, context: Record<string, unknown> | null) =>
  recordCall(service, 'setContext', name, context);

export const addBreadcrumb = (breadcrumb: { category: string; message: string }) =>
  recordCall(service, 'addBreadcrumb', breadcrumb);

export const startTransaction = (transaction: {
  name: string;
  op: string;
  data: Record<string, unknown>;
}): Transaction => {
  // Nothing is recorded at the start: one entry, with the last status set, appears at the finish,
  // and a transaction that never finishes leaves none.
  let httpStatus: number | undefined;
  return {
    setHttpStatus: status => {
      httpStatus = status;
    },
    finish: () => recordCall(service, 'transaction', transaction, httpStatus),
  };
};
