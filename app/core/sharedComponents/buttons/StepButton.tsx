import { LMButton, type LMButtonProps } from './LMButton';

/** The button at the foot of a step. */
export const StepButton = (props: LMButtonProps) => <LMButton buttonV2 semiRounded {...props} />;
