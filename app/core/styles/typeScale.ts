import { remScale } from '#/core/helpers/remScale';

export type FontStep = 'f0' | 'f1' | 'f2' | 'f3' | 'f4' | 'f5' | 'f6' | 'f7' | 'f8';

export const FONT_STEPS: readonly FontStep[] = [
  'f0',
  'f1',
  'f2',
  'f3',
  'f4',
  'f5',
  'f6',
  'f7',
  'f8',
];

const FONT_SIZES_REM = [3.5, 2.5, 2, 1.5, 1.25, 1, 0.875, 0.75, 0.625];
const LINE_HEIGHTS_REM = [4, 3.25, 2.5, 2, 1.75, 1.5, 1.375, 1.25, 1];

export const rem = remScale();

const toPoints = (rems: readonly number[]) =>
  Object.fromEntries(
    FONT_STEPS.map((step, index) => [step, Math.round(rems[index] * rem)]),
  ) as Record<FontStep, number>;

export const fontSizes = toPoints(FONT_SIZES_REM);
export const lineHeights = toPoints(LINE_HEIGHTS_REM);

/** Line height, in points, of a step of the type scale. */
export const getLineHeightForFont = (step: FontStep) => lineHeights[step];

/** Headings grow less than other words with the phone's text size: their longest words must still fit a line. */
export const getMaxFontScale = (fontSize: number) => {
  if (fontSize >= fontSizes.f1) return 1.25;
  return fontSize >= fontSizes.f3 ? 1.5 : undefined;
};
