import { isFirstTime } from '#/core/helpers/marks';
import { SHOWN_STOREFRONT_ENTRY_STORAGE_KEY } from '#/features/shopping/singleUseCard/constants';

export const shouldShowStorefrontEntry = () => isFirstTime(SHOWN_STOREFRONT_ENTRY_STORAGE_KEY);
