export interface RecordedCall {
  service: string;
  operation: string;
  details: unknown[];
  at: number;
}

const LIMIT = 1000;
const calls: RecordedCall[] = [];
const listeners = new Set<(call: RecordedCall) => void>();

/** Notes what the app would have told an outside service, so that developers and checks can read it in one place. */
export const recordCall = (service: string, operation: string, ...details: unknown[]) => {
  const call = { service, operation, details, at: Date.now() };
  calls.push(call);
  if (calls.length > LIMIT) calls.shift();
  listeners.forEach(listener => listener(call));
};

export const recordedCalls = (service?: string): readonly RecordedCall[] =>
  service ? calls.filter(call => call.service === service) : calls;

export const forgetCalls = () => {
  calls.length = 0;
};

export const onRecordedCall = (listener: (call: RecordedCall) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
