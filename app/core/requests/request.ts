import type { CountryCode, Region } from '#/core/constants/regions';
import type { Action, ActionFields, ActionType } from '#/core/state/actions';
import {
  type EXTERNAL_REQUEST,
  LUMORA_REQUEST,
  LUMORA_ROUTINE_REQUEST,
  type MOBILE_API_PROXY_REQUEST,
  type SHOP_DIRECTORY_AUTHORIZED_REQUEST,
  type SHOP_DIRECTORY_REQUEST,
} from './actionTypes';
import type { Subjects } from './freshness';
import { putRequest } from './requestEffects';
import type { ReadBack, RequestRoutine } from './types';

type Send<Data> = (...args: never[]) => Promise<Data>;

/** What an endpoint of each back-end looks like. */
interface Endpoints<Data> {
  [LUMORA_REQUEST]: (token: string, region: Region | null) => Send<Data>;
  [SHOP_DIRECTORY_REQUEST]: (country: CountryCode) => Send<Data>;
  [SHOP_DIRECTORY_AUTHORIZED_REQUEST]: (country: CountryCode, token: string) => Send<Data>;
  [MOBILE_API_PROXY_REQUEST]: (
    country: CountryCode,
    token: string,
    region: Region | null,
  ) => Send<Data>;
  [EXTERNAL_REQUEST]: Send<Data>;
}

type BackEnd = keyof Endpoints<unknown>;

type ArgumentsOf<Endpoint> = Endpoint extends (...outer: never[]) => (...own: infer Own) => unknown
  ? Own
  : Endpoint extends (...own: infer Own) => unknown
    ? Own
    : never;

/** They may be left out where the endpoint wants none. */
type OwnArguments<Args> = [] extends Args
  ? { apiArgumentsArray?: Args }
  : { apiArgumentsArray: Args };

type DataOf<Fields> = Fields extends { data: infer Data } ? Data : unknown;

/** The fields that an outcome has beside its data or error must be given; they may be left out where all are optional. */
type OutcomeArgs<Key extends string, Fields> = keyof Fields extends never
  ? { [K in Key]?: never }
  : {} extends Fields
    ? { [K in Key]?: Fields }
    : { [K in Key]: Fields };

type Details<Type extends BackEnd, Endpoint, S extends ActionType, F extends ActionType> = {
  /** The core back-end, unless it says otherwise. */
  type?: Type;
  apiFunction: Endpoint & NoInfer<Endpoints<DataOf<ActionFields[S]>>[Type]>;
  successType: S;
  failureType: F;
  /** What its answer tells of: one that a change has overtaken is asked for again. */
  reads?: Subjects;
  changes?: Subjects;
  readBack?: ReadBack<NoInfer<DataOf<ActionFields[S]>>>;
} & NoInfer<
  OwnArguments<ArgumentsOf<Endpoint>> &
    OutcomeArgs<'successArgs', Omit<ActionFields[S], 'data'>> &
    OutcomeArgs<'failureArgs', Omit<ActionFields[F], 'error'>>
>;

/** Sends a request and waits for its success or failure action. A flow that must go on at once forks it. */
export const request = <
  Endpoint,
  S extends ActionType,
  F extends ActionType,
  Type extends BackEnd = typeof LUMORA_REQUEST,
>(
  details: Details<Type, Endpoint, S, F>,
) =>
  putRequest<Action<S | F>>({ type: LUMORA_REQUEST, ...details }, [
    details.successType,
    details.failureType,
  ]);

/** The same for the core back-end, reported to the stages of a routine. */
export const routineRequest = <Endpoint, S extends ActionType, F extends ActionType>(
  details: {
    routine: RequestRoutine & { SUCCESS: S; FAILURE: F };
    apiFunction: Endpoint & Endpoints<unknown>[typeof LUMORA_REQUEST];
    successArgs?: object;
    failureArgs?: object;
    reads?: Subjects;
    changes?: Subjects;
    readBack?: ReadBack;
  } & NoInfer<OwnArguments<ArgumentsOf<Endpoint>>>,
) =>
  putRequest<Action<S | F>>({ ...details, type: LUMORA_ROUTINE_REQUEST }, [
    details.routine.SUCCESS,
    details.routine.FAILURE,
  ]);
