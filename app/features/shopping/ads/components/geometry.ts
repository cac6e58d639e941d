import { Dimensions } from 'react-native';

import { remScale } from '#/core/helpers/remScale';

const { width } = Dimensions.get('window');

export const BANNER_WIDTH = width - 2 * remScale();
export const PAGE_STRIDE = width - 1.5 * remScale();
export const LIST_INSET = 0.75 * remScale();

export const BANNER_HEIGHT = BANNER_WIDTH * 0.43;
export const SKINNY_HEIGHT = BANNER_WIDTH * 0.26;
export const ADMOB_HEIGHT = BANNER_WIDTH * 0.156;
export const NATIVE_DISPLAY_HEIGHT = BANNER_WIDTH * 0.58;
