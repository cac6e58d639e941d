import { nativeModule } from '../nativeModule';
import type { CrashReport, CrashReportingOptions, Transaction } from './crashReporting.types';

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

const native = nativeModule<NativeCrashReporting>('SentryHelper');
let beforeSend: CrashReportingOptions['beforeSend'] = report => report;
let lastTransaction = 0;

export const initCrashReporting = ({ beforeSend: filter, ...options }: CrashReportingOptions) => {
  beforeSend = filter;
  native?.init(options);
};

export const captureException = (
  error: unknown,
  context: Pick<CrashReport, 'tags' | 'extra'> = {},
) => {
  const message = error instanceof Error ? error.message : String(error);
  const report = beforeSend({ message, ...context }, { originalException: error });
  if (report) native?.send(report, (error instanceof Error && error.stack) || '');
};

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
  const id = ++lastTransaction;
  let httpStatus: number | null = null;
  native?.startTransaction(id, transaction);
  return {
    setHttpStatus: status => {
      httpStatus = status;
    },
    finish: () => native?.finishTransaction(id, httpStatus),
  };
};
