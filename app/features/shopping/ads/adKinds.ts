import { isEmptyString } from '#/core/helpers/strings';
import { getDeepLinkName, isDeepLink } from '#/features/service/links/readDeepLink';
import { ADS_BANNER_TYPE } from './constants';
import type { AdEventRecord } from './types';

const isOfKind = (kind: string) => (event: AdEventRecord) => event.bannerType === kind;

export const isAdmobEvent = isOfKind(ADS_BANNER_TYPE.ADMOB);
export const isCountdownEvent = isOfKind(ADS_BANNER_TYPE.COUNTDOWN);
export const isNativeEvent = isOfKind(ADS_BANNER_TYPE.NATIVE);
export const isNativeDisplayEvent = isOfKind(ADS_BANNER_TYPE.NATIVE_DISPLAY);

export const isStorefrontEvent = ({ clickUrl }: AdEventRecord) =>
  isDeepLink(clickUrl) && getDeepLinkName(clickUrl) === 'storefronts';

/** Any other would be an empty box, and counted as seen. */
export const hasSomethingToShow = (event: AdEventRecord) =>
  isAdmobEvent(event) ||
  ![event.imageUrl, event.videoUrl, event.name, event.headline].every(isEmptyString);

export const getNativeDisplayAd = (events: AdEventRecord[]) => events.filter(isNativeDisplayEvent);

export const containsAdmobEvent = (events: AdEventRecord[]) => events.some(isAdmobEvent);
