/*
 * Works out the cards' sizes from the window's width, read once when the module loads, so a later
 * rotation or resize doesn't change them.
 */
import { Dimensions } from 'react-native';

export const WINDOW_WIDTH = Dimensions.get('window').width;

/**
 * A window 446 wide gives cards of 200.
 */
export const GIFT_CARD_WIDTH_CAROUSEL = WINDOW_WIDTH / 2.23;
export const GIFT_CARD_WIDTH_SCREEN = WINDOW_WIDTH / 2.26;
/** Height over width. */
export const GIFT_CARD_IMAGE_RATIO = 29 / 47;
