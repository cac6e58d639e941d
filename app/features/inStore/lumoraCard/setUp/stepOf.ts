const STEPS = 3;
const STEPS_OF_JOINING = 3;

/** For a member the card's steps follow those of joining. */
export const stepOf = (step: number, isActiveMember: boolean) => {
  const before = isActiveMember ? STEPS_OF_JOINING : 0;
  return { currentStep: before + step, totalSteps: before + STEPS };
};
