import { action, type Failure, type Success } from '#/core/state/actions';
import type { FlyerDetails } from './types';

export const ADD_FLYER_DETAILS_REQUEST = 'linkedAccounts/ADD_FLYER_DETAILS_REQUEST';
export const ADD_FLYER_DETAILS_SUCCESS = 'linkedAccounts/ADD_FLYER_DETAILS_SUCCESS';
export const ADD_FLYER_DETAILS_FAILURE = 'linkedAccounts/ADD_FLYER_DETAILS_FAILURE';
export const REMOVE_FLYER_DETAILS_REQUEST = 'linkedAccounts/REMOVE_FLYER_DETAILS_REQUEST';
export const REMOVE_FLYER_DETAILS_SUCCESS = 'linkedAccounts/REMOVE_FLYER_DETAILS_SUCCESS';
export const REMOVE_FLYER_DETAILS_FAILURE = 'linkedAccounts/REMOVE_FLYER_DETAILS_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [ADD_FLYER_DETAILS_REQUEST]: { flyerDetails: FlyerDetails };
    [ADD_FLYER_DETAILS_SUCCESS]: Success<FlyerDetails>;
    [ADD_FLYER_DETAILS_FAILURE]: Failure;
    [REMOVE_FLYER_DETAILS_REQUEST]: { flyerDetails: FlyerDetails };
    [REMOVE_FLYER_DETAILS_SUCCESS]: Success;
    [REMOVE_FLYER_DETAILS_FAILURE]: Failure;
  }
}

export const addLinkedAccountsFlyerDetails = (flyerDetails: FlyerDetails) =>
  action(ADD_FLYER_DETAILS_REQUEST, { flyerDetails });

export const removeLinkedAccountsFlyerDetails = (flyerDetails: FlyerDetails) =>
  action(REMOVE_FLYER_DETAILS_REQUEST, { flyerDetails });
