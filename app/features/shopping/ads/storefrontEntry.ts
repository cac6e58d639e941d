/** For what may open the storefronts by itself, once a phone. Nothing does yet. */
import { isFirstTime } from '#/core/helpers/marks';
import { SHOWN_STOREFRONT_ENTRY_STORAGE_KEY } from '#/features/shopping/singleUseCard/constants';

export const shouldShowStorefrontEntry = () => isFirstTime(SHOWN_STOREFRONT_ENTRY_STORAGE_KEY);
