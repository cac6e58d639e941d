import { action, type Failure, NO_ACTION, type NoFields, type Success } from '#/core/state/actions';
import type { ProjectsAnswer, StatusAnswer } from './types';

export const UPDATE_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET =
  'carbonOffset/UPDATE_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET';
export const CHECK_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET =
  'carbonOffset/CHECK_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET';
export const GET_PATCH_PROJECTS_REQUEST = 'carbonOffset/GET_PATCH_PROJECTS_REQUEST';
export const GET_PATCH_PROJECTS_SUCCESS = 'carbonOffset/GET_PATCH_PROJECTS_SUCCESS';
export const GET_PATCH_PROJECTS_FAILURE = 'carbonOffset/GET_PATCH_PROJECTS_FAILURE';
export const GET_CARBON_OFFSET_STATUS_REQUEST = 'carbonOffset/GET_CARBON_OFFSET_STATUS_REQUEST';
export const GET_CARBON_OFFSET_STATUS_SUCCESS = 'carbonOffset/GET_CARBON_OFFSET_STATUS_SUCCESS';
export const GET_CARBON_OFFSET_STATUS_FAILURE = 'carbonOffset/GET_CARBON_OFFSET_STATUS_FAILURE';
export const SEND_PATCH_ORDER_DETAILS_REQUEST = 'carbonOffset/SEND_PATCH_ORDER_DETAILS_REQUEST';
export const SEND_PATCH_ORDER_DETAILS_SUCCESS = 'carbonOffset/SEND_PATCH_ORDER_DETAILS_SUCCESS';
export const SEND_PATCH_ORDER_DETAILS_FAILURE = 'carbonOffset/SEND_PATCH_ORDER_DETAILS_FAILURE';
export const REPORT_LEFT_CHECKOUT = 'carbonOffset/REPORT_LEFT_CHECKOUT';

declare module '#/core/state/actions' {
  interface ActionFields {
    [UPDATE_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET]: { show: boolean };
    [CHECK_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET]: NoFields;
    [GET_PATCH_PROJECTS_REQUEST]: NoFields;
    [GET_PATCH_PROJECTS_SUCCESS]: Success<ProjectsAnswer>;
    [GET_PATCH_PROJECTS_FAILURE]: Failure;
    [GET_CARBON_OFFSET_STATUS_REQUEST]: NoFields;
    [GET_CARBON_OFFSET_STATUS_SUCCESS]: Success<StatusAnswer>;
    [GET_CARBON_OFFSET_STATUS_FAILURE]: Failure;
    [SEND_PATCH_ORDER_DETAILS_REQUEST]: { showToast: boolean };
    [SEND_PATCH_ORDER_DETAILS_SUCCESS]: Success;
    [SEND_PATCH_ORDER_DETAILS_FAILURE]: Failure;
    [REPORT_LEFT_CHECKOUT]: NoFields;
  }
}

export const updateShowCarbonOffsetInfoBottomSheet = (show: boolean) =>
  action(UPDATE_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET, { show });

export const checkShowCarbonOffsetInfoBottomSheet = () =>
  action(CHECK_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET);

export const getPatchProjects = (isEnabled: boolean) =>
  action(isEnabled ? GET_PATCH_PROJECTS_REQUEST : NO_ACTION);

export const getCarbonOffsetStatus = (isEnabled: boolean) =>
  action(isEnabled ? GET_CARBON_OFFSET_STATUS_REQUEST : NO_ACTION);

export const sendPatchOrderDetails = (showToast: boolean) =>
  action(SEND_PATCH_ORDER_DETAILS_REQUEST, { showToast });

export const reportLeftCheckout = () => action(REPORT_LEFT_CHECKOUT);
