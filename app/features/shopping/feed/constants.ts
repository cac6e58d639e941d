/** The whole feed is one page. */
export const FeedDefaultPageSize = Number.MAX_SAFE_INTEGER;

export const AUTH_FEED = 'AUTH_FEED';
export const GUEST_FEED = 'GUEST_FEED';

export type FeedType = typeof AUTH_FEED | typeof GUEST_FEED;
