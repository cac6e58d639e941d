import { startPerformanceTrace } from '#/platform/measuring/performance';
import type { PerformanceTrace } from '#/platform/measuring/performance.types';
import { AttributeNames, SessionNames } from './traceNames';

export { AttributeNames, Attributes, SessionNames } from './traceNames';
export { traceFetch } from './fetchTracing';

export type TraceHandle = Pick<PerformanceTrace, 'stop' | 'incrementMetric' | 'putMetric'>;

const running = new Map<string, PerformanceTrace>();

/** Starts a timed flow. A flow of the same name that still runs goes on under its own handle. */
export const startTrace = ({
  name,
  tags = {},
}: {
  name: string;
  tags?: Record<string, unknown>;
}): TraceHandle => {
  const trace = startPerformanceTrace(name);
  Object.entries(tags).forEach(([tag, value]) => trace.putAttribute(tag, String(value)));
  running.set(name, trace);
  return {
    incrementMetric: trace.incrementMetric,
    putMetric: trace.putMetric,
    stop: () => {
      trace.stop();
      if (running.get(name) === trace) running.delete(name);
    },
  };
};

export const stopTrace = (name: string) => {
  running.get(name)?.stop();
  running.delete(name);
};

const putTraceAttribute = (name: string, attribute: string, value: string) =>
  running.get(name)?.putAttribute(attribute, value);

/** Notes on the app's loading time how the consumer logged in. */
export const putTraceLoginAttribute = (loginType: string) =>
  putTraceAttribute(SessionNames.appStart.appLoading, AttributeNames.loginType, loginType);
