import type { NoFields } from '../state/actions';

export const START_ID_CHECK_WORKFLOW = 'idCheck/START_ID_CHECK_WORKFLOW';
export const FINISH_ID_CHECK_WORKFLOW = 'idCheck/FINISH_ID_CHECK_WORKFLOW';
export const VERIFY_CONSUMER_PROFILE_REQUEST = 'idCheck/VERIFY_CONSUMER_PROFILE_REQUEST';

declare module '../state/actions' {
  interface ActionFields {
    [START_ID_CHECK_WORKFLOW]: NoFields;
    [FINISH_ID_CHECK_WORKFLOW]: NoFields;
    [VERIFY_CONSUMER_PROFILE_REQUEST]: NoFields;
  }
}
