/*
 * Starts traces in the native module `FirebasePerformanceHelper` and gives back functions bound to
 * each one. Without the native module they do nothing, so callers need no check.
 */
import { nativeModule } from '../nativeModule';
import type { PerformanceTrace } from './performance.types';

interface NativePerformance {
  startTrace(id: number, name: string): void;
  stopTrace(id: number): void;
  incrementMetric(id: number, name: string, amount: number): void;
  putMetric(id: number, name: string, value: number): void;
  putAttribute(id: number, name: string, value: string): void;
}

const native = nativeModule<NativePerformance>('FirebasePerformanceHelper');
let lastId = 0;

export const startPerformanceTrace = (name: string): PerformanceTrace => {
  // Traces are told apart by number, not name, so two with the same name can run at once.
  const id = ++lastId;
  native?.startTrace(id, name);
  return {
    stop: () => native?.stopTrace(id),
    incrementMetric: (metric, amount) => native?.incrementMetric(id, metric, amount),
    putMetric: (metric, value) => native?.putMetric(id, metric, value),
    putAttribute: (attribute, value) => native?.putAttribute(id, attribute, value),
  };
};
