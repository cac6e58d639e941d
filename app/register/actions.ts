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

export const registerInProgress = (registrationId: string) => ({
  type: REGISTER_IN_PROGRESS,
  registrationId,
});

export const verifyRequired = (fromLaunch = false) => ({ type: VERIFY_REQUIRED, fromLaunch });

export const registerNextStep = (nextStep: number) => ({ type: REGISTER_NEXT_STEP, nextStep });

export const userMobileSet = (mobile: string | null) => ({ type: USER_MOBILE_SET, mobile });
