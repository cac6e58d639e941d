import { action, type Failure, type NoFields, type Success } from '../state/actions';

export const REGISTER_REQUEST = 'REGISTER_REQUEST';
export const REGISTER_SUCCESS = 'REGISTER_SUCCESS';
export const REGISTER_ERROR = 'REGISTER_ERROR';
export const REGISTER_IN_PROGRESS = 'REGISTER_IN_PROGRESS';

export const VERIFY_REQUIRED = 'VERIFY_REQUIRED';
export const VERIFY_REQUEST = 'VERIFY_REQUEST';
export const VERIFY_SUCCESS = 'VERIFY_SUCCESS';
export const VERIFY_ERROR = 'VERIFY_ERROR';
export const RESEND_VERIFY_REQUEST = 'RESEND_VERIFY_REQUEST';
export const RESEND_VERIFY_SUCCESS = 'RESEND_VERIFY_SUCCESS';
export const RESEND_VERIFY_FAILURE = 'RESEND_VERIFY_FAILURE';

export const REGISTER_STEP_1_REQUEST = 'REGISTER_STEP_1_REQUEST';
export const REGISTER_STEP_1_SUCCESS = 'REGISTER_STEP_1_SUCCESS';
export const REGISTER_STEP_1_FAILURE = 'REGISTER_STEP_1_FAILURE';

export const REGISTER_NEXT_STEP = 'REGISTER_NEXT_STEP';
export const RESET_STEP = 'RESET_STEP';
export const USER_MOBILE_SET = 'USER_MOBILE_SET';
export const CLEAR_REGISTER_MOBILE = 'CLEAR_REGISTER_MOBILE';

export const SUBSCRIPTION_REQUEST = 'SUBSCRIPTION_REQUEST';
export const SUBSCRIPTION_SUCCESS = 'SUBSCRIPTION_SUCCESS';
export const SUBSCRIPTION_FAILURE = 'SUBSCRIPTION_FAILURE';

declare module '../state/actions' {
  interface ActionFields {
    [REGISTER_REQUEST]: NoFields;
    [REGISTER_SUCCESS]: { registrationId: string; email: string; mobile: string };
    [REGISTER_ERROR]: Failure;
    [REGISTER_IN_PROGRESS]: { registrationId: string };
    [VERIFY_REQUIRED]: { fromLaunch: boolean };
    [VERIFY_REQUEST]: NoFields;
    [VERIFY_SUCCESS]: NoFields;
    [VERIFY_ERROR]: Failure;
    [RESEND_VERIFY_REQUEST]: NoFields;
    [RESEND_VERIFY_SUCCESS]: NoFields;
    [RESEND_VERIFY_FAILURE]: Failure;
    [REGISTER_STEP_1_REQUEST]: NoFields;
    [REGISTER_STEP_1_SUCCESS]: NoFields;
    [REGISTER_STEP_1_FAILURE]: Failure;
    [REGISTER_NEXT_STEP]: { nextStep: number };
    [RESET_STEP]: NoFields;
    [USER_MOBILE_SET]: { mobile: string | null };
    [CLEAR_REGISTER_MOBILE]: NoFields;
    [SUBSCRIPTION_REQUEST]: NoFields;
    [SUBSCRIPTION_SUCCESS]: Success;
    [SUBSCRIPTION_FAILURE]: Failure;
  }
}

export const registerInProgress = (registrationId: string) =>
  action(REGISTER_IN_PROGRESS, { registrationId });

export const verifyRequired = (fromLaunch = false) => action(VERIFY_REQUIRED, { fromLaunch });

export const registerNextStep = (nextStep: number) => action(REGISTER_NEXT_STEP, { nextStep });

export const userMobileSet = (mobile: string | null) => action(USER_MOBILE_SET, { mobile });
