/**
 * The handle on one running trace, for measuring and ending it.
 */
export interface PerformanceTrace {
  stop: () => void;
  incrementMetric: (name: string, amount: number) => void;
  putMetric: (name: string, value: number) => void;
  putAttribute: (name: string, value: string) => void;
}
