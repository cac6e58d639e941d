import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { AlignPayDayRecord, PayDay } from './types';

export const GET_ALIGN_PAY_DAY = 'alignPayDay/GET_ALIGN_PAY_DAY';
export const GET_ALIGN_PAY_DAY_SUCCESS = 'alignPayDay/GET_ALIGN_PAY_DAY_SUCCESS';
export const GET_ALIGN_PAY_DAY_FAILURE = 'alignPayDay/GET_ALIGN_PAY_DAY_FAILURE';
export const SET_ALIGN_PAY_DAY = 'alignPayDay/SET_ALIGN_PAY_DAY';
export const SET_ALIGN_PAY_DAY_SUCCESS = 'alignPayDay/SET_ALIGN_PAY_DAY_SUCCESS';
export const SET_ALIGN_PAY_DAY_FAILURE = 'alignPayDay/SET_ALIGN_PAY_DAY_FAILURE';
export const SET_ENTRYPOINT_ITERABLE = 'alignPayDay/SET_ENTRYPOINT_ITERABLE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_ALIGN_PAY_DAY]: NoFields;
    [GET_ALIGN_PAY_DAY_SUCCESS]: Success<AlignPayDayRecord | null>;
    [GET_ALIGN_PAY_DAY_FAILURE]: Failure;
    [SET_ALIGN_PAY_DAY]: { day: PayDay | null };
    [SET_ALIGN_PAY_DAY_SUCCESS]: Success;
    [SET_ALIGN_PAY_DAY_FAILURE]: Failure;
    [SET_ENTRYPOINT_ITERABLE]: { data: boolean };
  }
}

export const getAlignPayDay = () => action(GET_ALIGN_PAY_DAY);

export const setAlignPayDay = (day: PayDay | null) => action(SET_ALIGN_PAY_DAY, { day });

export const deleteAlignPayDay = () => setAlignPayDay(null);

export const setEntryPointIterable = (data: boolean) => action(SET_ENTRYPOINT_ITERABLE, { data });
