export const CLEAR_ERROR = 'error/CLEAR_ERROR';

/** Drops the errors of every slice. */
export const clearError = () => ({ type: CLEAR_ERROR });
