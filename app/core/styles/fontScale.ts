import { useWindowDimensions } from 'react-native';

/** Words in fields and keys grow with the phone's text size up to here; beyond it, a form would not fit a phone. */
export const MAX_FONT_SCALE = 2;

/** By how much the words in fields are larger than drawn. What holds them grows along. */
export const useFontScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);
