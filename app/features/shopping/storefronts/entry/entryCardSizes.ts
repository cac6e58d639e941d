/*
 * Sizes the entry cards as squares, three and a half to the window's width as the module loads.
 */
import { Dimensions } from 'react-native';

import { sizes } from '#/core/styles/tachyons';

export const ENTRYPOINT_CARD_WIDTH = Dimensions.get('window').width / 3.5;
export const ENTRYPOINT_CARD_HEIGHT = ENTRYPOINT_CARD_WIDTH;

export const getCarouselEntryPointLogoSize = () => 1.3 * sizes.h3;
export const getStoreGridEntryPointLogoSize = () => 1.5 * sizes.h3;
