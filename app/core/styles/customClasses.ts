import type { ImageStyle, TextStyle } from 'react-native';

import { type FontStep, FONT_STEPS, fontSizes, lineHeights } from './typeScale';

/** Fits views, texts and images alike, so that one class serves all three. */
export type AtomicStyle = TextStyle & ImageStyle;

type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
type Percentage = Digit | `${Exclude<Digit, 0>}${Digit}` | 100;
type FlexFactor = Exclude<Digit, 0 | 1> | `1${Digit}` | 20;

export type CustomClass =
  | `${'w' | 'h'}_${Percentage}`
  | `flx_${FlexFactor}`
  | 'flx_g0'
  | 'flx_g1'
  | `m${'t' | 'b' | 'l' | 'r'}auto`
  | 'of_visible'
  | 'of_hidden'
  | `bw${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7}`
  | `b${'t' | 'r' | 'b' | 'l'}0`
  | 'br_t0'
  | 'br_b0'
  | 'o_0'
  | 'o_50'
  | 'o_100'
  | FontStep
  | `lh_${FontStep}`;

const BORDER_WIDTHS = [0, 0.125, 0.25, 0.5, 1, 2, 4, 6];

const custom: Record<string, AtomicStyle> = {
  flx_g0: { flexGrow: 0 },
  flx_g1: { flexGrow: 1 },
  mtauto: { marginTop: 'auto' },
  mbauto: { marginBottom: 'auto' },
  mlauto: { marginLeft: 'auto' },
  mrauto: { marginRight: 'auto' },
  of_visible: { overflow: 'visible' },
  of_hidden: { overflow: 'hidden' },
  bt0: { borderTopWidth: 0 },
  br0: { borderRightWidth: 0 },
  bb0: { borderBottomWidth: 0 },
  bl0: { borderLeftWidth: 0 },
  br_t0: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  br_b0: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  o_0: { opacity: 0 },
  o_50: { opacity: 0.5 },
  o_100: { opacity: 1 },
};
for (let percentage = 0; percentage <= 100; percentage++) {
  custom[`w_${percentage}`] = { width: `${percentage}%` };
  custom[`h_${percentage}`] = { height: `${percentage}%` };
}
for (let factor = 2; factor <= 20; factor++) custom[`flx_${factor}`] = { flex: factor };
BORDER_WIDTHS.forEach((borderWidth, step) => {
  custom[`bw${step}`] = { borderWidth };
});
FONT_STEPS.forEach(step => {
  custom[step] = { fontSize: fontSizes[step] };
  custom[`lh_${step}`] = { lineHeight: lineHeights[step] };
});

/** The app's own classes. Where one has the name of a general class, this one applies. */
export const tachyons = custom as Record<CustomClass, AtomicStyle>;
