import { PixelRatio } from 'react-native';

import {
  PRODUCTION_BUNDLE_IDS_ANDROID,
  PRODUCTION_BUNDLE_IDS_IOS,
} from '#/core/constants/bundleIds';
import * as device from '#/platform/device/deviceInfo';

export {
  getBuildNumber,
  getBundleId,
  getDeviceBrand,
  getDeviceModel,
  getFirstInstallTime,
  getIsDeviceContactlessCompatible,
  getIsDeviceContactlessEnabled,
  getIsDeviceRooted,
  getIsLocationEnabled,
  getVersion,
  openLocationSettings,
} from '#/platform/device/deviceInfo';
export { getDeviceLanguages } from '#/platform/device/deviceLanguages';

export const getUniqueId = (): string => device.getUniqueId().replaceAll('-', '');

const MAIN_BUNDLE_IDS = [PRODUCTION_BUNDLE_IDS_IOS[0], PRODUCTION_BUNDLE_IDS_ANDROID[0]];

/** Keeps the keychain entries of several builds on one phone apart. Those of the main build came first and have none. */
export const getBundlePrefixForKeychain = (): string => {
  const bundleId = device.getBundleId();
  return MAIN_BUNDLE_IDS.includes(bundleId) ? '' : bundleId;
};

export const getFontScale = (): number => PixelRatio.getFontScale();

/** The advertising id; null when the user limits ad tracking. */
export const getIdfaFromDevice = (): Promise<string | null> =>
  device.getAdvertisingId().catch(() => null);
