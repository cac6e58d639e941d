/**
 * Names the stages of the SMS status request and builds the action that starts it.
 */
export const SMS_STATUS_REQUEST = 'SMS_STATUS_REQUEST';
export const SMS_STATUS_SUCCESS = 'SMS_STATUS_SUCCESS';
export const SMS_STATUS_FAILURE = 'SMS_STATUS_FAILURE';

export const fetchSMSStatus = () => ({ type: SMS_STATUS_REQUEST });
