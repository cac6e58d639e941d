import { Dimensions } from 'react-native';

const { width } = Dimensions.get('window');

export const PROJECT_CARD_WIDTH = width / 2.25;
export const PROJECT_CARD_HEIGHT = PROJECT_CARD_WIDTH * 1.3;
const PROJECT_DETAIL_IMAGE_WIDTH = width * 0.9;
export const PROJECT_DETAIL_IMAGE_HEIGHT = PROJECT_DETAIL_IMAGE_WIDTH / 2;

/** Beside, between and under the two columns of cards. */
export const PROJECT_CARD_GAP = (width - 2 * PROJECT_CARD_WIDTH) / 3;
