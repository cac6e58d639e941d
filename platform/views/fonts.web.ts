import { fontFamilies } from '#/core/styles/fontFamilies';

const rule = (descriptors: string, url: string, more = '') =>
  `@font-face{${descriptors};src:url("${url}")${more};font-display:swap}`;

// `tech` names a font's colour format: a browser that can't draw it, as Safari, then takes the computer's own emoji.

/** Flags of the service's countries (from Noto Color Emoji, SIL Open Font License): many computers have none. */
const FLAGS_ONLY = ' tech(color-CBDT);unicode-range:U+1F1E6-1F1FF';
/** From the same font, the few pictures that the app's texts and the local back-end's hold. */
const EMOJI_ONLY = ' tech(color-COLRv1);unicode-range:U+23F0,U+267B,U+2764,U+2B50,U+1F300-1FAFF';

const face = (family: string, url: string, weight: string, style = 'normal') => {
  const descriptors = `font-family:"${family}";font-weight:${weight};font-style:${style}`;
  const flags: string = require('./flags.ttf');
  const emoji: string = require('./emoji.ttf');
  return (
    rule(descriptors, url) +
    rule(descriptors, flags, FLAGS_ONLY) +
    rule(descriptors, emoji, EMOJI_ONLY)
  );
};

/** The browser fetches a cut when a text first needs it. The regular family holds the bold cut too, so that bold text isn't smeared. */
export const loadFonts = async (): Promise<void> => {
  const regular: string = require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf');
  const bold: string = require('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf');
  const demibold: string = require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf');
  const italic: string = require('@expo-google-fonts/figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf');

  const sheet = document.createElement('style');
  sheet.textContent = [
    face(fontFamilies.regular, regular, '400'),
    face(fontFamilies.regular, bold, '700'),
    face(fontFamilies.bold, bold, '100 900'),
    face(fontFamilies.demibold, demibold, '100 900'),
    face(fontFamilies.italic, italic, '100 900', 'italic'),
    face(fontFamilies.italic, italic, '100 900'),
  ].join('');
  document.head.append(sheet);
};
