import type { CountryCode } from '../constants/regions';
import type { LegacyApiError } from '../requests/types';

export type SendBy = 'EMAIL' | 'SMS';

export type ChallengeType = 'PHONE_NUMBER' | 'DATE_OF_BIRTH' | 'CREDIT_CARD';

export interface Challenge {
  type: ChallengeType;
  /** The card's last digits. */
  hint?: string;
}

export type ChallengeAnswers = Partial<Record<ChallengeType, string>>;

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
  error?: LegacyApiError;
  errorKey?: string;
  errorMessage?: string;
}
