import type { CountryCode, Region } from '../constants/regions';
import type { ChallengeAnswers, SendBy } from './types';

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

export const fetchEmailInformation = (email: string) => ({
  type: EMAIL_INFORMATION_REQUEST,
  email,
});

export const requestPasswordReset = ({
  resetEmail,
  sendBy,
  clearResetToken = false,
}: {
  resetEmail: string;
  sendBy: SendBy;
  clearResetToken?: boolean;
}) => ({ type: REQUEST_RESET_PASSWORD_REQUEST, resetEmail, sendBy, clearResetToken });

export const passwordResetTokenCheck = (fields: { resetEmail: string; resetToken: string }) => ({
  ...fields,
  type: REQUEST_RESET_PASSWORD_TOKEN_CHECK_REQUEST,
});

interface NewPassword {
  resetEmail: string;
  password: string;
  resetToken: string;
}

export const passwordReset = ({ resetEmail, password, resetToken }: NewPassword) => ({
  type: RESET_PASSWORD_REQUEST,
  resetEmail,
  password,
  resetToken,
});

export const requestEmailRecoveryChallengeCheck = ({
  email,
  code,
  twoFactorChallenges,
  countryCode,
  region,
}: {
  email: string;
  code: string;
  twoFactorChallenges: ChallengeAnswers;
  countryCode: CountryCode;
  region: Region | null;
}) => ({
  type: EMAIL_RECOVERY_CHALLENGE_CHECK_REQUEST,
  email,
  code,
  twoFactorChallenges,
  countryCode,
  region,
});

export const requestEmailRecoveryPasswordReset = ({
  resetEmail,
  resetToken,
  password,
}: NewPassword) => ({
  type: EMAIL_RECOVERY_PASSWORD_RESET_REQUEST,
  email: resetEmail,
  code: resetToken,
  newPassword: password,
});
