import { makeGetActionError } from '#/core/errors/errorMessages';
import type { AppAction } from '#/core/state/actions';
import {
  GET_CARBON_OFFSET_STATUS_FAILURE,
  GET_CARBON_OFFSET_STATUS_REQUEST,
  GET_CARBON_OFFSET_STATUS_SUCCESS,
  GET_PATCH_PROJECTS_FAILURE,
  GET_PATCH_PROJECTS_REQUEST,
  GET_PATCH_PROJECTS_SUCCESS,
  UPDATE_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET,
} from './actions';
import { carbonOffsetStatusFromResponse, patchProjectsStateFromResponse } from './fromResponse';
import type { CarbonOffsetState } from './types';

const AT_REST = { isFetching: false, errorMessage: null, errorKey: null };
const FETCHING = { ...AT_REST, isFetching: true };

const initialState: CarbonOffsetState = {
  showCarbonOffsetInfoBottomSheet: false,
  projects: { ...AT_REST, projects: [] },
  status: { ...AT_REST, carbonFootprint: 0, totalContribution: 0, totalUserContribution: 0 },
};

const getActionError = makeGetActionError('carbonOffset.reducer');

export const carbonOffsetReducer = (
  state: CarbonOffsetState | undefined = initialState,
  action: AppAction,
): CarbonOffsetState => {
  switch (action.type) {
    case UPDATE_SHOW_CARBON_OFFSET_INFO_BOTTOM_SHEET:
      return { ...state, showCarbonOffsetInfoBottomSheet: action.show };
    case GET_PATCH_PROJECTS_REQUEST:
      return { ...state, projects: { ...state.projects, ...FETCHING } };
    case GET_PATCH_PROJECTS_SUCCESS:
      return {
        ...state,
        projects: { ...AT_REST, projects: patchProjectsStateFromResponse(action.data) },
      };
    case GET_PATCH_PROJECTS_FAILURE:
      return { ...state, projects: { ...state.projects, ...AT_REST, ...getActionError(action) } };
    case GET_CARBON_OFFSET_STATUS_REQUEST:
      return { ...state, status: { ...state.status, ...FETCHING } };
    case GET_CARBON_OFFSET_STATUS_SUCCESS:
      return { ...state, status: { ...AT_REST, ...carbonOffsetStatusFromResponse(action.data) } };
    case GET_CARBON_OFFSET_STATUS_FAILURE:
      return { ...state, status: { ...state.status, ...AT_REST, ...getActionError(action) } };
    default:
      return state;
  }
};
