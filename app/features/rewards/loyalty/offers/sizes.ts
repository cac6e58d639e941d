import { Dimensions } from 'react-native';

const WINDOW_WIDTH = Dimensions.get('window').width;

export const OFFER_IMAGE_CARD_WIDTH = WINDOW_WIDTH / 2.25;
export const OFFER_IMAGE_CARD_HEIGHT = OFFER_IMAGE_CARD_WIDTH * 1.1;
export const OFFER_IMAGE_CARD_HEIGHT_REDESIGN = OFFER_IMAGE_CARD_WIDTH * 1.1904;

export const QUEST_ACHIEVEMENT_CARD_WIDTH = (WINDOW_WIDTH - 48) / 2;
export const QUEST_ACHIEVEMENT_CARD_HEIGHT = QUEST_ACHIEVEMENT_CARD_WIDTH * 1.25;

/** When a card counts as viewed. */
export const VIEWABILITY_CONFIG = {
  itemVisiblePercentThreshold: 50,
  minimumViewTime: 1,
  waitForInteraction: false,
};
