import { isValidElement } from 'react';

import { hash } from '#/core/helpers/strings';
import { action, type NoFields } from '#/core/state/actions';
import { TOAST_DURATION, type ToastInput, type ToastMessage } from './types';

export const QUEUE_TOAST = 'QUEUE_TOAST';
export const REMOVE_TOAST = 'REMOVE_TOAST';
export const REMOVE_ALL_TOASTS = 'REMOVE_ALL_TOASTS';
export const SET_TAB_SHOWN = 'SET_TAB_SHOWN';

declare module '#/core/state/actions' {
  interface ActionFields {
    [QUEUE_TOAST]: { message: ToastMessage };
    [REMOVE_TOAST]: { id?: ToastMessage['id'] };
    [REMOVE_ALL_TOASTS]: NoFields;
    [SET_TAB_SHOWN]: { data: boolean };
  }
}

/** Drawn views are left out: one that was made while a component draws refers to itself, which JSON can't write. */
const withoutViews = (_key: string, value: unknown) => (isValidElement(value) ? undefined : value);

const makeId = (input: ToastInput) => hash(JSON.stringify(input, withoutViews));

/** Shows a short notice over every screen, while a consumer is signed in. */
export const showToast = (input: ToastInput) => {
  const message: ToastMessage = {
    ...input,
    id: input.id || makeId(input),
    type: input.type || 'DEFAULT',
    postion: input.postion || 'TOP',
    duration: input.duration || TOAST_DURATION.DEFAULT,
  };
  return action(QUEUE_TOAST, { message });
};

export const removeToast = (id?: ToastMessage['id']) => action(REMOVE_TOAST, { id });
export const removeAllToasts = () => action(REMOVE_ALL_TOASTS);
export const setTabShown = (data: boolean) => action(SET_TAB_SHOWN, { data });
