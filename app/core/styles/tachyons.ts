import { StyleSheet } from 'react-native';

import { recordError } from '#/platform/measuring/crashLog';
import { loadFonts } from '#/platform/views/fonts';
import { type AtomicStyle, type CustomClass, tachyons } from './customClasses';
import { fontFamilies } from './fontFamilies';
import { palette, type PaletteColour } from './palette';
import { type FontStep, fontSizes, getLineHeightForFont, rem } from './typeScale';

export { getLineHeightForFont, tachyons };
export type { AtomicStyle };

/**
 * The atomic classes, `s`, and the numbers behind the sized ones, `sizes`.
 *
 *     <View style={[s.flx_row, s.aic, s.pa3, s.bg_white, s.br3]}>
 *
 * - ma3, mh3, mv3, mt3, mr3, mb3, ml3 and pa3 …: margins and insets; steps 0 to 8 are 0 .25 .5 1 2 4 8 16 32 rem
 * - w1 … w6, h1 … h6: 1 2 4 8 16 32 rem; minw, maxw, minh, maxh likewise; w_50, h_50: per cent
 * - br1 … br5: corner radius .125 .25 .5 1 2 rem; br__top, br__bottom: only these corners stay round
 * - ba, bt, br, bb, bl: border of 1; ba2: of 2; bw0 … bw7: of 0 .125 .25 .5 1 2 4 6
 * - flx_i, flx_row, aic, jcsb, asc …: flex layout
 * - f0 … f8 with lh_f0 … lh_f8: type scale; b, i, tc, underline …: text
 * - primary, bg_primary, b__primary: a palette colour as text, fill and border; black_50, bg_black_50: with alpha
 */

const SPACES_REM = [0, 0.25, 0.5, 1, 2, 4, 8, 16, 32];
const LENGTHS_REM = [1, 2, 4, 8, 16, 32];
const RADII_REM = [0, 0.125, 0.25, 0.5, 1, 2];
const ALPHAS = [5, 10, 20, 30, 40, 50, 60, 70, 80, 90] as const;
const ALPHA_COLOURS = ['black', 'white', 'primary', 'secondary'] as const;

type SpaceStep = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8;
type LengthStep = 1 | 2 | 3 | 4 | 5 | 6;
type RadiusStep = 1 | 2 | 3 | 4 | 5;

type SpaceClass = `${'m' | 'p'}${'a' | 'h' | 'v' | 't' | 'r' | 'b' | 'l'}${SpaceStep}`;
type OffsetClass = `${'top' | 'right' | 'bottom' | 'left'}_${SpaceStep}`;
type LengthClass = `${'' | 'min' | 'max'}${'w' | 'h'}${LengthStep}`;
type RadiusClass = `br${RadiusStep}`;
type SizedClass = SpaceClass | OffsetClass | LengthClass | RadiusClass | FontStep;

type Colour = PaletteColour | `${(typeof ALPHA_COLOURS)[number]}_${(typeof ALPHAS)[number]}`;
type ColourClass = `${'' | 'bg_' | 'b__'}${Colour}`;

const sides: Record<string, (length: number) => AtomicStyle> = {
  ma: margin => ({ margin }),
  mh: marginHorizontal => ({ marginHorizontal }),
  mv: marginVertical => ({ marginVertical }),
  mt: marginTop => ({ marginTop }),
  mr: marginRight => ({ marginRight }),
  mb: marginBottom => ({ marginBottom }),
  ml: marginLeft => ({ marginLeft }),
  pa: padding => ({ padding }),
  ph: paddingHorizontal => ({ paddingHorizontal }),
  pv: paddingVertical => ({ paddingVertical }),
  pt: paddingTop => ({ paddingTop }),
  pr: paddingRight => ({ paddingRight }),
  pb: paddingBottom => ({ paddingBottom }),
  pl: paddingLeft => ({ paddingLeft }),
  top_: top => ({ top }),
  right_: right => ({ right }),
  bottom_: bottom => ({ bottom }),
  left_: left => ({ left }),
};

const lengths: Record<string, (length: number) => AtomicStyle> = {
  w: width => ({ width }),
  h: height => ({ height }),
  minw: minWidth => ({ minWidth }),
  maxw: maxWidth => ({ maxWidth }),
  minh: minHeight => ({ minHeight }),
  maxh: maxHeight => ({ maxHeight }),
};

const fixed = {
  flx_i: { flex: 1 },
  flx_row: { flexDirection: 'row' },
  flx_row_reverse: { flexDirection: 'row-reverse' },
  flx_col: { flexDirection: 'column' },
  flx_col_reverse: { flexDirection: 'column-reverse' },
  flx_wrap: { flexWrap: 'wrap' },
  aifs: { alignItems: 'flex-start' },
  aic: { alignItems: 'center' },
  aife: { alignItems: 'flex-end' },
  ais: { alignItems: 'stretch' },
  jcfs: { justifyContent: 'flex-start' },
  jcc: { justifyContent: 'center' },
  jcfe: { justifyContent: 'flex-end' },
  jcsb: { justifyContent: 'space-between' },
  jcsa: { justifyContent: 'space-around' },
  jcse: { justifyContent: 'space-evenly' },
  asfs: { alignSelf: 'flex-start' },
  asc: { alignSelf: 'center' },
  asfe: { alignSelf: 'flex-end' },
  ass: { alignSelf: 'stretch' },

  absolute: { position: 'absolute' },
  absolute_fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },

  ba: { borderWidth: 1 },
  ba2: { borderWidth: 2 },
  bt: { borderTopWidth: 1 },
  br: { borderRightWidth: 1 },
  bb: { borderBottomWidth: 1 },
  bl: { borderLeftWidth: 1 },
  b_dotted: { borderStyle: 'dotted' },
  b_dashed: { borderStyle: 'dashed' },
  br__top: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  br__bottom: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },

  b: { fontWeight: 'bold' },
  normal: { fontWeight: 'normal' },
  i: { fontStyle: 'italic' },
  tl: { textAlign: 'left' },
  tc: { textAlign: 'center' },
  tr: { textAlign: 'right' },
  tj: { textAlign: 'justify' },
  underline: { textDecorationLine: 'underline' },
  strike: { textDecorationLine: 'line-through' },
  ttc: { textTransform: 'capitalize' },
  ttu: { textTransform: 'uppercase' },
  ttl: { textTransform: 'lowercase' },

  ff_regular: { fontFamily: fontFamilies.regular },
  ff_bold: { fontFamily: fontFamilies.bold },
  ff_demibold: { fontFamily: fontFamilies.demibold },
  // By its name alone, iOS would take the upright cut of the same typeface.
  ff_italic: { fontFamily: fontFamilies.italic, fontStyle: 'italic' },
} satisfies Record<string, AtomicStyle>;

type AtomicClass = keyof typeof fixed | CustomClass | SizedClass | ColourClass;

const withAlpha = (hex: string, percentage: number) =>
  `${hex}${Math.round((percentage * 255) / 100)
    .toString(16)
    .padStart(2, '0')}`;

const build = () => {
  const classes: Record<string, AtomicStyle> = { ...fixed };
  const numbers: Record<string, number> = { ...fontSizes };

  const addSized = (name: string, length: number, toStyle: (length: number) => AtomicStyle) => {
    numbers[name] = length;
    classes[name] = toStyle(length);
  };
  for (const [name, toStyle] of Object.entries(sides)) {
    SPACES_REM.forEach((rems, step) => addSized(`${name}${step}`, rems * rem, toStyle));
  }
  for (const [name, toStyle] of Object.entries(lengths)) {
    LENGTHS_REM.forEach((rems, index) => addSized(`${name}${index + 1}`, rems * rem, toStyle));
  }
  RADII_REM.forEach((rems, step) =>
    addSized(`br${step}`, rems * rem, borderRadius => ({ borderRadius })),
  );

  const addColour = (name: string, colour: string) => {
    classes[name] = { color: colour };
    classes[`bg_${name}`] = { backgroundColor: colour };
    classes[`b__${name}`] = { borderColor: colour };
  };
  for (const [name, colour] of Object.entries(palette)) addColour(name, colour);
  for (const name of ALPHA_COLOURS) {
    for (const alpha of ALPHAS) addColour(`${name}_${alpha}`, withAlpha(palette[name], alpha));
  }

  return { classes: Object.assign(classes, tachyons), numbers };
};

const built = build();

/** A class joins the style sheet when it is first used: in the browser, adding all of them would hold up the start. */
const addOnUse: ProxyHandler<Record<string, AtomicStyle | undefined>> = {
  get: (added, name: string) =>
    (added[name] ??=
      name in built.classes ? StyleSheet.create({ style: built.classes[name] }).style : undefined),
};

export const s = new Proxy({}, addOnUse) as Readonly<Record<AtomicClass, AtomicStyle>>;
export const sizes = built.numbers as Readonly<Record<SizedClass, number>>;

/** The classes stand as soon as this module loads; what is left for the start of the app is the typeface. */
export const tachyonsSetup = () => {
  loadFonts().catch(recordError);
};
