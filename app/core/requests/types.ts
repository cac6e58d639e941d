import type { RootState, Saga } from '#/core/state/types';
import type { Subjects } from './freshness';

/** Error body of the core back-end. Other back-ends send at least `errorCode` or `message`. */
interface BackendErrorBody {
  errorCode: string;
  errorId: string;
  message: string;
  /** Equal to the HTTP status. */
  httpStatusCode: number;
}

/** What a request rejects with when it got an answer or timed out. */
export interface LegacyApiError {
  /** HTTP status; absent after a time-out. */
  error?: number;
  /** The parsed body; only an `errorCode` (the status) when the body is not JSON. */
  json?: Partial<Omit<BackendErrorBody, 'errorCode'>> & {
    errorCode?: string | number;
    [field: string]: unknown;
  };
  /** The body, when it is not JSON. */
  text?: string;
  /** "timeout" after a time-out. */
  message?: string;
}

/**
 * A member of `apiEndpoints`: called with the outer arguments of its request type it returns the call,
 * which takes `apiArgumentsArray`. For EXTERNAL_REQUEST it is the call itself.
 */
type ApiFunction = (...args: never[]) => unknown;

type RequestActionType =
  | 'auth/LUMORA_REQUEST'
  | 'auth/SHOP_DIRECTORY_REQUEST'
  | 'auth/SHOP_DIRECTORY_AUTHORIZED_REQUEST'
  | 'auth/MOBILE_API_PROXY_REQUEST'
  | 'auth/EXTERNAL_REQUEST';

/** Where the answer to a change was lost: how to learn whether it was made. */
export interface ReadBack<Data = unknown> {
  /** Loads anew what it changes. Where that throws, the change counts as not made. */
  load: () => Saga<unknown>;
  /** Looks for what was asked for, never for what is different: what the answer would have told, or just `true`. */
  find: (state: RootState) => Data | false | undefined;
}

interface RequestActionBase {
  apiFunction: ApiFunction;
  apiArgumentsArray?: readonly unknown[];
  /** Fields laid over the success action. */
  successArgs?: Record<string, unknown>;
  /** Fields laid over the failure action. */
  failureArgs?: Record<string, unknown>;
  reads?: Subjects;
  changes?: Subjects;
  readBack?: ReadBack;
}

/** Asks the request sagas to call an endpoint and to put the outcome under the feature's own types. */
interface PlainRequestAction extends RequestActionBase {
  type: RequestActionType;
  successType: string;
  failureType: string;
}

/** The stages of a routine that a request reports to. */
export interface RequestRoutine {
  FAILURE: string;
  success: (payload: never) => { type: string };
  failure: (payload: never) => { type: string };
}

/** Asks for the same, with a routine in place of the two types. */
interface RoutineRequestAction extends RequestActionBase {
  type: 'auth/LUMORA_ROUTINE_REQUEST';
  routine: RequestRoutine;
}

export type RequestAction = PlainRequestAction | RoutineRequestAction;
