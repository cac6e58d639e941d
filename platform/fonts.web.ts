import { fontFamilies } from '../app/sharedComponents/styles/fontFamilies';

const face = (family: string, url: string, weight: string, style = 'normal') =>
  `@font-face{font-family:"${family}";src:url("${url}");font-weight:${weight};font-style:${style};font-display:swap}`;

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
