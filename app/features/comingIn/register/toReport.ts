/** An error object may hold the request that it is about, and with it a password or a code. */
export const toReport = (error: unknown) =>
  error instanceof Error ? { name: error.name, message: error.message } : error;
