/** Devices send these calls to the real services; only the browser's forms of the modules keep a record of them. */
export const recordCall = (_service: string, _operation: string, ..._details: unknown[]) => {};
