import { analyticsTracker } from '#/core/analytics/facade';
import type { TraceHandle } from '#/core/analytics/tracing';
import { getErrorCode } from '#/core/errors/reportError';

export const trackMetric = (event: string, metric: string) =>
  analyticsTracker.fbTrackEvent(event, { metric });

export const trackFailure = (event: string, error: unknown) =>
  trackMetric(event, `failure_${getErrorCode(error)}`);

export const traceError = (trace: TraceHandle, error: unknown, event: string) => {
  trace.incrementMetric(getErrorCode(error), 1);
  trackFailure(event, error);
};
