import type { CountryCode } from '#/core/constants/regions';
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { ConsumerAddress, ConsumerNames } from '#/features/account/consumer/types';
import type { AccessTokenBody } from '#/features/comingIn/auth/types';
import type { AccountDetails, ProfileDetails } from './types';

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

/** The profile's, though that is the third step. */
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

declare module '#/core/state/actions' {
  interface ActionFields {
    [REGISTER_REQUEST]: AccountDetails;
    [REGISTER_SUCCESS]: { registrationId: string; email: string; mobile: string };
    [REGISTER_ERROR]: Failure;
    [REGISTER_IN_PROGRESS]: { registrationId: string };
    [VERIFY_REQUIRED]: { fromLaunch: boolean };
    [VERIFY_REQUEST]: { registrationId: string; code: string };
    [VERIFY_SUCCESS]: { token: AccessTokenBody };
    [VERIFY_ERROR]: Failure;
    [RESEND_VERIFY_REQUEST]: { registrationId: string };
    [RESEND_VERIFY_SUCCESS]: NoFields;
    [RESEND_VERIFY_FAILURE]: Failure;
    [REGISTER_STEP_1_REQUEST]: ProfileDetails & { address: ConsumerAddress | null };
    [REGISTER_STEP_1_SUCCESS]: ConsumerNames & { dob: Date; nationalId?: string };
    [REGISTER_STEP_1_FAILURE]: Failure;
    [REGISTER_NEXT_STEP]: { nextStep: number };
    [RESET_STEP]: NoFields;
    [USER_MOBILE_SET]: { mobile: string | null };
    [CLEAR_REGISTER_MOBILE]: NoFields;
    [SUBSCRIPTION_REQUEST]: ProfileDetails & { isSubscribed: boolean };
    [SUBSCRIPTION_SUCCESS]: Success & { marketingOpt: boolean };
    [SUBSCRIPTION_FAILURE]: Failure & { marketingOpt?: boolean };
  }
}

export const register = (
  email: string,
  password: string,
  mobile: string,
  countryCode: CountryCode,
) => action(REGISTER_REQUEST, { email, password, mobile, countryCode });

export const registerSuccess = (registrationId: string, email: string, mobile: string) =>
  action(REGISTER_SUCCESS, { registrationId, email, mobile });

export const registerInProgress = (registrationId: string) =>
  action(REGISTER_IN_PROGRESS, { registrationId });

export const verifyRequired = (fromLaunch = false) => action(VERIFY_REQUIRED, { fromLaunch });

export const verify = (registrationId: string, code: string) =>
  action(VERIFY_REQUEST, { registrationId, code });

export const verifySuccess = (token: AccessTokenBody) => action(VERIFY_SUCCESS, { token });

export const resendVerifyCode = (registrationId: string) =>
  action(RESEND_VERIFY_REQUEST, { registrationId });

export const registerStep1 = (
  givenNames?: string,
  surname?: string,
  dob?: string,
  otherGivenNames?: string,
  nationalId?: string | null,
  isUpdating?: boolean,
  address: ConsumerAddress | null = null,
) =>
  action(REGISTER_STEP_1_REQUEST, {
    givenNames,
    surname,
    dob,
    otherGivenNames,
    nationalId,
    isUpdating,
    address,
  });

export const registerStep1WithNationalId = registerStep1;

export const subscriptionNew = (
  givenNames: string | undefined,
  surname: string | undefined,
  dob: string | undefined,
  otherGivenNames: string | undefined,
  isSubscribed: boolean,
  nationalId?: string | null,
) =>
  action(SUBSCRIPTION_REQUEST, {
    givenNames,
    surname,
    dob,
    otherGivenNames,
    isSubscribed,
    nationalId,
  });

export const registerNextStep = (nextStep: number) => action(REGISTER_NEXT_STEP, { nextStep });

export const userMobileSet = (mobile: string | null) => action(USER_MOBILE_SET, { mobile });
