export interface RecordedCall {
  service: string;
  operation: string;
  details: unknown[];
  at: number;
}

const LIMIT = 1000;
const calls: RecordedCall[] = [];

/** Notes what the app would have told an outside service, so that developers and checks can read it in one place. */
export const recordCall = (service: string, operation: string, ...details: unknown[]) => {
  calls.push({ service, operation, details, at: Date.now() });
  if (calls.length > LIMIT) calls.shift();
};

export const recordedCalls = (service?: string): readonly RecordedCall[] =>
  service ? calls.filter(call => call.service === service) : calls;

export const forgetCalls = () => {
  calls.length = 0;
};
