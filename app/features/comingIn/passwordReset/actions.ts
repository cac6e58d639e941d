import type { Region } from '#/core/constants/regions';
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { AccountLookup } from '#/features/comingIn/auth/types';
import type { Challenge, ChallengeCheck, NewPassword, ResetCode, SendBy } from './types';

export const EMAIL_INFORMATION_REQUEST = 'EMAIL_INFORMATION_REQUEST';
export const EMAIL_INFORMATION_SUCCESS = 'EMAIL_INFORMATION_SUCCESS';
export const EMAIL_INFORMATION_FAILURE = 'EMAIL_INFORMATION_FAILURE';

export const REQUEST_RESET_PASSWORD_REQUEST = 'REQUEST_RESET_PASSWORD_REQUEST';
export const REQUEST_RESET_PASSWORD_SUCCESS = 'REQUEST_RESET_PASSWORD_SUCCESS';
export const REQUEST_RESET_PASSWORD_FAILURE = 'REQUEST_RESET_PASSWORD_FAILURE';

export const REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST =
  'REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST';
export const REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS =
  'REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS';
export const REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE =
  'REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE';

export const RESET_PASSWORD_REQUEST = 'RESET_PASSWORD_REQUEST';
export const RESET_PASSWORD_SUCCESS = 'RESET_PASSWORD_SUCCESS';
export const RESET_PASSWORD_FAILURE = 'RESET_PASSWORD_FAILURE';

export const START_EMAIL_RECOVERY_FLOW = 'START_EMAIL_RECOVERY_FLOW';

export const EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST = 'EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST';
export const EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS = 'EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS';
export const EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE = 'EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE';

export const EMAIL_RECOVERY_PASSWORD_RESET_REQUEST = 'EMAIL_RECOVERY_PASSWORD_RESET_REQUEST';
export const EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS = 'EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS';
export const EMAIL_RECOVERY_PASSWORD_RESET_FAILURE = 'EMAIL_RECOVERY_PASSWORD_RESET_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [EMAIL_INFORMATION_REQUEST]: { email: string };
    [EMAIL_INFORMATION_SUCCESS]: Success<AccountLookup>;
    [EMAIL_INFORMATION_FAILURE]: Failure;
    [REQUEST_RESET_PASSWORD_REQUEST]: {
      resetEmail: string;
      sendBy: SendBy;
      clearResetToken: boolean;
    };
    [REQUEST_RESET_PASSWORD_SUCCESS]: { resetEmail: string };
    [REQUEST_RESET_PASSWORD_FAILURE]: Failure;
    [REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST]: ResetCode;
    [REQUEST_RESET_PASSWORD_TOKEN_CHECK_SUCCESS]: ResetCode;
    [REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE]: Failure;
    [RESET_PASSWORD_REQUEST]: NewPassword;
    [RESET_PASSWORD_SUCCESS]: NoFields;
    [RESET_PASSWORD_FAILURE]: Failure & { key?: string };
    [START_EMAIL_RECOVERY_FLOW]: {
      email: string;
      resetToken: string;
      challenges?: Challenge[];
      region: Region | null;
    };
    [EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST]: ChallengeCheck;
    [EMAIL_RECOVERY_CHALLENGE_CHECK_SUCCESS]: NoFields;
    [EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE]: Failure;
    [EMAIL_RECOVERY_PASSWORD_RESET_REQUEST]: { email: string; code: string; newPassword: string };
    [EMAIL_RECOVERY_PASSWORD_RESET_SUCCESS]: NoFields;
    [EMAIL_RECOVERY_PASSWORD_RESET_FAILURE]: Failure;
  }
}

export const fetchEmailInformation = (email: string) =>
  action(EMAIL_INFORMATION_REQUEST, { email });

export const requestPasswordReset = ({
  resetEmail,
  sendBy,
  clearResetToken = false,
}: {
  resetEmail: string;
  sendBy: SendBy;
  clearResetToken?: boolean;
}) => action(REQUEST_RESET_PASSWORD_REQUEST, { resetEmail, sendBy, clearResetToken });

export const passwordResetTokenCheck = (fields: ResetCode) =>
  action(REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST, fields);

export const passwordReset = ({ resetEmail, password, resetToken }: NewPassword) =>
  action(RESET_PASSWORD_REQUEST, { resetEmail, password, resetToken });

export const requestEmailRecoveryChallengeCheck = (fields: ChallengeCheck) =>
  action(EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST, fields);

export const requestEmailRecoveryPasswordReset = ({
  resetEmail,
  resetToken,
  password,
}: NewPassword) =>
  action(EMAIL_RECOVERY_PASSWORD_RESET_REQUEST, {
    email: resetEmail,
    code: resetToken,
    newPassword: password,
  });
