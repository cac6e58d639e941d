/** What may be told of a refused request: the rest of its answer can hold anything. */
const TOLD = ['error', 'json', 'errorCode', 'errorId', 'message'];

/** The message of whatever was thrown: an error, a text, or a refused request. */
export const errorText = (thrown: unknown): string => {
  if (thrown instanceof Error) return thrown.message;
  return typeof thrown === 'string' ? thrown : (JSON.stringify(thrown, TOLD) ?? 'undefined');
};
