import { type FailedAction, makeGetActionError } from '#/core/errors/errorMessages';
import { getCountryCode } from '#/core/requests/context';
import type { OrderSliceState } from '../types';

/** What a topic's reducer gives: nothing for an action that isn't its own. */
export type Changes = Partial<OrderSliceState> | undefined;

export const NO_ERROR = { errorKey: undefined, errorMessage: undefined };

const getActionError = makeGetActionError('orders.reducer');

/** An error's own key goes before the back-end's code. */
export const errorOf = ({ type, error }: FailedAction) =>
  getActionError(
    { type, error, key: (error as { key?: string } | null | undefined)?.key },
    getCountryCode(),
  );
