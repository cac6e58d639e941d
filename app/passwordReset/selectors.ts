import type { RootState } from '../state/types';

export const getPasswordReset = (state: RootState) => state.passwordReset;
export const getEmailRecoveryTwoFactorChallenges = (state: RootState) =>
  state.passwordReset.twoFactorChallengeAnswers;
