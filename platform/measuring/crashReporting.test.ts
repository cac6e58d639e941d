/*
 * Checks the device's form of crash reporting against a fake native module, error handler and
 * promise tracker. Loading the module and starting it puts its own listeners into `handler` and
 * `onUnhandled`, which the test then calls as the platform would.
 */
import { NativeModules } from 'react-native';

const send = jest.fn();
const handleAsBefore = jest.fn();
let handler = handleAsBefore;
let onUnhandled = (_id: number, _error: unknown) => {};

Object.assign(NativeModules, { SentryHelper: { init: () => {}, send } });
Object.assign(globalThis, {
  // As in the stores' builds.
  __DEV__: false,
  ErrorUtils: {
    getGlobalHandler: () => handler,
    setGlobalHandler: (other: typeof handler) => {
      handler = other;
    },
  },
  HermesInternal: {
    enablePromiseRejectionTracker: (options: { onUnhandled: typeof onUnhandled }) => {
      onUnhandled = options.onUnhandled;
    },
  },
});

/**
 * Loaded only after the fakes are in place, because the module looks up `SentryHelper` while it
 * loads; an import would run before them.
 */
const { initCrashReporting } =
  jest.requireActual<typeof import('./crashReporting')>('./crashReporting.ts');

test('reports what nobody catches, unless the filter drops it', () => {
  initCrashReporting({
    dsn: '',
    environment: 'production',
    tracesSampleRate: 0,
    enableAutoSessionTracking: true,
    enableOutOfMemoryTracking: false,
    enableAutoPerformanceTracking: false,
    beforeSend: report => (report.message === 'expected' ? null : report),
  });
  const crash = new Error('crash');
  // By now `handler` is the wrapper, which reports the crash and then calls `handleAsBefore`.
  handler(crash, true);
  expect(handleAsBefore).toHaveBeenCalledWith(crash, true);
  onUnhandled(1, new Error('expected'));
  // Not an `Error`, so it is sent as JSON without a stack; `cardNumber` is not among the keys that
  // `errorText` lets through.
  onUnhandled(2, { error: 500, json: { errorCode: 'down', cardNumber: '4111' } });
  expect(send.mock.calls).toEqual([
    [{ message: 'crash' }, crash.stack],
    [{ message: '{"error":500,"json":{"errorCode":"down"}}' }, ''],
  ]);
});
