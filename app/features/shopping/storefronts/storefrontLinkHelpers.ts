import { Dimensions } from 'react-native';

import { getCurrentLocale } from '#/core/requests/context';
import { sizes } from '#/core/styles/tachyons';
import { getPublicSite } from '#/features/service/links/shareLinks';
import type { StoreRecord } from '#/features/shopping/stores/types';

export const ENTRYPOINT_CARD_WIDTH = Dimensions.get('window').width / 3.5;
export const ENTRYPOINT_CARD_HEIGHT = ENTRYPOINT_CARD_WIDTH;

export const getCarouselEntryPointLogoSize = () => 1.3 * sizes.h3;
export const getStoreGridEntryPointLogoSize = () => 1.5 * sizes.h3;

const getLocalSite = () => `${getPublicSite()}/${getCurrentLocale() || 'en-US'}`;

export const getStorefrontsLink = ({ id, isSingleUseCardStore }: StoreRecord) =>
  `${getLocalSite()}/storefronts/${id}?sharing=true&isSUP=${isSingleUseCardStore ? 'true' : 'false'}`;

export const getDesktopUrl = ({ name }: StoreRecord) =>
  `${getLocalSite()}/shop/${encodeURIComponent(name?.toLowerCase() ?? '')}`;
