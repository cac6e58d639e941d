import type { RootState } from '../shell/types';

export const getPasswordReset = (state: RootState) => state.passwordReset;
export const getEmailRecoveryTwoFactorChallenges = (state: RootState) =>
  state.passwordReset.twoFactorChallengeAnswers;
