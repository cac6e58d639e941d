import type { CountryCode, Region } from '#/core/constants/regions';

export type SendBy = 'EMAIL' | 'SMS';

type ChallengeType = 'PHONE_NUMBER' | 'DATE_OF_BIRTH' | 'CREDIT_CARD';

export interface Challenge {
  type: ChallengeType;
  /** The card's last digits. */
  hint?: string;
}

export type ChallengeAnswers = Partial<Record<ChallengeType, string>>;

export interface ResetCode {
  resetEmail: string;
  resetToken: string;
}

export interface NewPassword extends ResetCode {
  password: string;
}

/** A right code may not be enough: "TWO_FACTOR_REQUIRED" comes with the proofs to ask for. */
export interface CodeCheckAnswer {
  status?: string;
  challenges?: Challenge[];
}

export interface ChallengeCheck {
  email: string;
  code: string;
  twoFactorChallenges: ChallengeAnswers;
  countryCode: CountryCode;
  region: Region | null;
}

export interface ChallengePrompts {
  showMobilePrompt: boolean;
  showDobPrompt: boolean;
  showCreditCardPrompt: boolean;
  ccHint: string;
}

export interface PasswordResetState extends Partial<ChallengePrompts> {
  isFetching: boolean;
  isPosting: boolean;
  countryCode: CountryCode | null;
  mobile: string;
  shouldDisableEmailVerification: boolean;
  resetEmail: string;
  /** The code that the consumer received. */
  resetToken: string;
  twoFactorChallengeAnswers: ChallengeAnswers;
  error?: unknown;
  errorKey?: string;
  errorMessage?: string;
}
