import type { FailedAction } from '#/core/errors/errorMessages';

/** A failure action may be handed on as the error of another. */
export const isErrorAction = (value: unknown): value is FailedAction =>
  !!(value as { type?: unknown } | null | undefined)?.type;
