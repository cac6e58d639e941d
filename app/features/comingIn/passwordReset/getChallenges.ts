import type { Challenge, ChallengePrompts } from './types';

/** Which proofs the recovery screen asks for: the back-end chooses them. */
export const getChallenges = (challenges: readonly Challenge[] = []): ChallengePrompts => {
  const types = challenges.map(({ type }) => type);
  const card = challenges.findLast(({ type }) => type === 'CREDIT_CARD');
  return {
    showMobilePrompt: types.includes('PHONE_NUMBER'),
    showDobPrompt: types.includes('DATE_OF_BIRTH'),
    showCreditCardPrompt: types.includes('CREDIT_CARD'),
    ccHint: card?.hint ?? '',
  };
};
