import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { SMSStatusAnswer } from './types';

export const SMS_STATUS_REQUEST = 'SMS_STATUS_REQUEST';
export const SMS_STATUS_SUCCESS = 'SMS_STATUS_SUCCESS';
export const SMS_STATUS_FAILURE = 'SMS_STATUS_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [SMS_STATUS_REQUEST]: NoFields;
    [SMS_STATUS_SUCCESS]: Success<SMSStatusAnswer>;
    [SMS_STATUS_FAILURE]: Failure;
  }
}

export const fetchSMSStatus = () => action(SMS_STATUS_REQUEST);
