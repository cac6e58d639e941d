import { loadAsync } from 'expo-font';

import { fontFamilies } from '#/core/styles/fontFamilies';

/** Registers the cuts of the kit typeface under the names that the styles use. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    [fontFamilies.regular]: require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
    [fontFamilies.bold]: require('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf'),
    [fontFamilies.demibold]: require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf'),
    [fontFamilies.italic]: require('@expo-google-fonts/figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf'),
  });
