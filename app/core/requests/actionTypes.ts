/** The generic request actions. Their type says what the endpoint function is handed first. */
export const LUMORA_REQUEST = 'auth/LUMORA_REQUEST';
export const LUMORA_ROUTINE_REQUEST = 'auth/LUMORA_ROUTINE_REQUEST';
export const SHOP_DIRECTORY_REQUEST = 'auth/SHOP_DIRECTORY_REQUEST';
export const SHOP_DIRECTORY_AUTHORIZED_REQUEST = 'auth/SHOP_DIRECTORY_AUTHORIZED_REQUEST';
export const MOBILE_API_PROXY_REQUEST = 'auth/MOBILE_API_PROXY_REQUEST';
export const EXTERNAL_REQUEST = 'auth/EXTERNAL_REQUEST';

/** Tells the feed endpoint whose feed to fetch. These types never reach the store. */
export const SHOP_PROXY_REQUEST = 'SHOP_PROXY_REQUEST';
export const SHOP_PROXY_AUTHORIZED_REQUEST = 'SHOP_PROXY_AUTHORIZED_REQUEST';
