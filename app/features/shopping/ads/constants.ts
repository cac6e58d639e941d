export const ADS_SHOP_AD_SLOT1 = 'shop_ad_slot1';
export const ADS_SHOP_AD_SLOT2 = 'shop_ad_slot2';
/** No view shows this one. */
export const ADS_SHOP_AD_SLOT3 = 'shop_ad_slot3';
export const ADS_SHOP_AD_SLOT4 = 'shop_ad_slot4';
export const ADS_PROFILE_AD_SLOT1 = 'profile_ad_slot1';
export const ADS_STOREFRONT_AD_SLOT1 = 'storefront_ad_slot1';

export const ADS_BANNER_TYPE = {
  SIMPLE: 'simple',
  COUNTDOWN: 'countdown',
  LOYALTY: 'loyalty',
  LOYALTY_CHALLENGE: 'loyaltyChallenge',
  REFER: 'refer',
  NATIVE: 'native',
  NATIVE_DISPLAY: 'nativeDisplay',
  SHOP_TILE: 'shopTile',
  ADMOB: 'admob',
  CREST_CARD_GA: 'crestCardGA',
  CREST_CARD_WAITLIST: 'crestCardWaitlist',
} as const;

export const KEVEL_VIDEO_METRICS_START = 70;
export const KEVEL_VIDEO_METRICS_FIRST_QUARTILE = 71;
export const KEVEL_VIDEO_METRICS_MID_POINT = 72;
export const KEVEL_VIDEO_METRICS_THIRD_QUARTILE = 73;
export const KEVEL_VIDEO_METRICS_COMPLETE = 74;
export const KEVEL_VIDEO_METRICS_MUTE = 75;
export const KEVEL_VIDEO_METRICS_UNMUTE = 76;
export const KEVEL_VIDEO_METRICS_PAUSE = 77;
export const KEVEL_VIDEO_METRICS_RESUME = 79;

export const KEVEL_VIDEO_METRICS_IDS = [
  KEVEL_VIDEO_METRICS_START,
  KEVEL_VIDEO_METRICS_FIRST_QUARTILE,
  KEVEL_VIDEO_METRICS_MID_POINT,
  KEVEL_VIDEO_METRICS_THIRD_QUARTILE,
  KEVEL_VIDEO_METRICS_COMPLETE,
  KEVEL_VIDEO_METRICS_MUTE,
  KEVEL_VIDEO_METRICS_UNMUTE,
  KEVEL_VIDEO_METRICS_PAUSE,
  KEVEL_VIDEO_METRICS_RESUME,
];

export const KEVEL_VIDEO_AD_TYPE = 4267;
export const SHOP_TILE_AD_TYPE = 163;

export const VIEWABILITY_CONFIG = {
  viewAreaCoveragePercentThreshold: 90,
  minimumViewTime: 1000,
  waitForInteraction: false,
};

/** What a click is logged with, unless it names its own. */
export const DEFAULT_AD_CONTEXT = 'app-homepage-banner';
export const DEFAULT_AD_FORMAT = 'Carousel Ad';
