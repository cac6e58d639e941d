/*
 * Ties the storefront entry to one storage key through isFirstTime.
 */
import { SHOWN_STOREFRONT_ENTRY_STORAGE_KEY } from '../ghostCard/constants';
import { isFirstTime } from '../helpers/marks';

export const shouldShowStorefrontEntry = () => isFirstTime(SHOWN_STOREFRONT_ENTRY_STORAGE_KEY);
