import { Dimensions } from 'react-native';

import { sizes } from '#/core/styles/tachyons';

/** Of a card and of a grid's column: the next one peeps in. */
export const PAGE_WIDTH = Dimensions.get('window').width - 1.5 * sizes.pl5;
export const TILE_HEIGHT = PAGE_WIDTH / 3;
export const TILE_IMAGE_SIZE = PAGE_WIDTH / 3.5;
export const IMAGE_RADIUS = 12;
