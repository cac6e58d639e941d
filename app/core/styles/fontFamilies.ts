import { isIOS } from '#/core/helpers/platform';

const TYPEFACE = 'Figtree';

/** iOS finds the cuts of a typeface by their own names, Android by those that `app.json` gives them. */
export const fontFamilies = isIOS
  ? {
      regular: `${TYPEFACE}-Regular`,
      bold: `${TYPEFACE}-Bold`,
      demibold: `${TYPEFACE}-SemiBold`,
      italic: `${TYPEFACE}-Italic`,
    }
  : {
      regular: TYPEFACE,
      bold: `${TYPEFACE}_bold`,
      demibold: `${TYPEFACE}_demibold`,
      italic: `${TYPEFACE}_italic`,
    };
