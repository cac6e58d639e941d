import { sizes } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';

export const BOX_RADIUS = 12;

/** Room around the words of a boxed field, above and below, which doesn't grow with them. */
const SPARE = sizes.h3 - lineHeights.f5 - lineHeights.f7;

/** How high a boxed field is, and where its text and its label stand in it. */
export const getBoxLayout = (fontScale: number) => {
  const height = SPARE + (lineHeights.f5 + lineHeights.f7) * fontScale;
  return {
    height,
    paddingTop: sizes.pt3 * fontScale,
    labelLow: (height - lineHeights.f5 * fontScale) / 2,
    labelHigh: SPARE / 2,
  };
};
