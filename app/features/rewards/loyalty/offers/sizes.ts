import { Dimensions } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

const WINDOW_WIDTH = Dimensions.get('window').width;

export const OFFER_IMAGE_CARD_WIDTH = WINDOW_WIDTH / 2.25;
export const OFFER_IMAGE_CARD_HEIGHT = OFFER_IMAGE_CARD_WIDTH * 1.1;
export const OFFER_IMAGE_CARD_HEIGHT_REDESIGN = OFFER_IMAGE_CARD_WIDTH * 1.1904;

export const QUEST_ACHIEVEMENT_CARD_WIDTH = (WINDOW_WIDTH - 48) / 2;
export const QUEST_ACHIEVEMENT_CARD_HEIGHT = QUEST_ACHIEVEMENT_CARD_WIDTH * 1.25;

/** The prop by which a list tells of a swipe. Browsers tell of the scrolling alone. */
export const ON_SWIPED = (isWeb ? 'onScroll' : 'onScrollEndDrag') as 'onScrollEndDrag';

/** When a card counts as viewed. */
export const VIEWABILITY_CONFIG = {
  itemVisiblePercentThreshold: 50,
  minimumViewTime: 1,
  waitForInteraction: false,
};
