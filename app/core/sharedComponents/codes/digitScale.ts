import { useFontScale } from '#/core/styles/fontScale';

/** Digits of codes are large as they are: a row of six would not fit a phone at the largest text sizes. */
export const MAX_DIGIT_SCALE = 1.25;

export const useDigitScale = () => Math.min(useFontScale(), MAX_DIGIT_SCALE);
