import { action, type NoFields } from '#/core/state/actions';

export const CLEAR_ERROR = 'error/CLEAR_ERROR';

declare module '#/core/state/actions' {
  interface ActionFields {
    [CLEAR_ERROR]: NoFields;
  }
}

/** Drops the errors of the slices that take it. */
export const clearError = () => action(CLEAR_ERROR);
