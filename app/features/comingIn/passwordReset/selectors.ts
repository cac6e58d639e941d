import type { RootState } from '#/core/state/types';

export const getPasswordReset = (state: RootState) => state.passwordReset;
export const getEmailRecoveryTwoFactorChallenges = (state: RootState) =>
  state.passwordReset.twoFactorChallengeAnswers;
