export const GET_FEED_REQUEST = 'feed/GET_FEED_REQUEST';
export const RESET_FEED = 'feed/RESET_FEED';
