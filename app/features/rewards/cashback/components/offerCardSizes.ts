import { Dimensions } from 'react-native';

import { sizes } from '#/core/styles/tachyons';

export enum OfferCardStyle {
  Carousel,
  Grid,
}

const { width } = Dimensions.get('window');

/** Between two cards, in either direction. */
export const CARD_GAP = sizes.mr2;

export const CARD_SIZES = {
  [OfferCardStyle.Carousel]: { width: width / 1.55, height: 238, imageHeight: 136, logo: 48 },
  [OfferCardStyle.Grid]: {
    width: (width - 2 * sizes.ph3 - CARD_GAP) / 2,
    height: 188,
    imageHeight: 104,
    logo: 40,
  },
};
