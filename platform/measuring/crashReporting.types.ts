export interface CrashReport {
  message: string;
  /** An error unless it says otherwise. */
  level?: 'warning';
  eventId?: string;
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
}

export interface CrashReportingOptions {
  dsn: string;
  environment: 'testing' | 'production';
  tracesSampleRate: number;
  enableAutoSessionTracking: boolean;
  enableOutOfMemoryTracking: boolean;
  enableAutoPerformanceTracking: boolean;
  /** Gives back the report to send, or null to drop it. */
  beforeSend: (report: CrashReport, hint?: { originalException?: unknown }) => CrashReport | null;
}

export interface Transaction {
  setHttpStatus?(status: number): void;
  finish(): void;
}
