/*
 * Gathers a trace's metrics and attributes in memory and records them, with the duration in
 * milliseconds, when it is stopped.
 */
import { recordCall } from './calls.web';
import type { PerformanceTrace } from './performance.types';

export const startPerformanceTrace = (name: string): PerformanceTrace => {
  const startedAt = Date.now();
  const metrics: Record<string, number> = {};
  const attributes: Record<string, string> = {};
  return {
    stop: () =>
      recordCall('performance', 'trace', name, {
        duration: Date.now() - startedAt,
        metrics,
        attributes,
      }),
    // Counts from 0 at first use: adding 2 and then 3 gives 5, whereas `putMetric` overwrites.
    incrementMetric: (metric, amount) => {
      metrics[metric] = (metrics[metric] ?? 0) + amount;
    },
    putMetric: (metric, value) => {
      metrics[metric] = value;
    },
    putAttribute: (attribute, value) => {
      attributes[attribute] = value;
    },
  };
};
