import { isIOS } from '#/core/helpers/platform';

const TYPEFACE = 'Figtree';

/** iOS and Android find the cuts of a typeface under different names. */
export const fontFamilies = isIOS
  ? {
      regular: `${TYPEFACE}-Regular`,
      bold: `${TYPEFACE}-Bold`,
      demibold: `${TYPEFACE}-Demibold`,
      italic: `${TYPEFACE}-Italic`,
    }
  : {
      regular: TYPEFACE,
      bold: `${TYPEFACE}_bold`,
      demibold: `${TYPEFACE}_demibold`,
      italic: `${TYPEFACE}_italic`,
    };
