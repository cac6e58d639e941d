/** The ids under which the ad service knows its formats. */
export const AD_TYPE = { banner: 5, tile: 163, unit: 23, spotlight: 4266, video: 4267 };

/** A campaign is booked into one zone. */
export const ZONE = { top: 1, spotlight: 2, lower: 3, end: 4, profile: 5, storefront: 6 };

/** The one unit that the banner network fills. */
export const BANNER_UNIT = 'shop-banner';
