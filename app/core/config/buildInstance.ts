import {
  BROWSER_BUNDLE_ID,
  PRODUCTION_BUNDLE_IDS_ANDROID,
  PRODUCTION_BUNDLE_IDS_IOS,
  TPI_BUNDLE_IDS_ANDROID,
  TPI_BUNDLE_IDS_IOS,
} from '#/core/constants/bundleIds';
import { getBundleId } from './deviceFacts';

export const isProdInstance = (): boolean =>
  [...PRODUCTION_BUNDLE_IDS_IOS, ...PRODUCTION_BUNDLE_IDS_ANDROID].includes(getBundleId());

export const isProdOrTpiInstance = (): boolean =>
  isProdInstance() ||
  [...TPI_BUNDLE_IDS_IOS, ...TPI_BUNDLE_IDS_ANDROID, BROWSER_BUNDLE_ID].includes(getBundleId());
