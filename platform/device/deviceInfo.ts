import { Linking } from 'react-native';
import DeviceInfo from 'react-native-device-info';

import { isIOS } from '#/core/helpers/platform';
import { nativeModule } from '../nativeModule';

interface NativeCard {
  isDeviceContactlessCompatible(): Promise<boolean>;
}

/** What the device information package doesn't know. */
interface NativeDevice {
  isRooted(): Promise<boolean>;
  isContactlessEnabled(): Promise<boolean>;
  getAdvertisingInfo(): Promise<{ id: string; isAdTrackingLimited: boolean }>;
}

const device = () => nativeModule<NativeDevice>('DeviceHelper');

export const getUniqueId = (): string => DeviceInfo.getUniqueIdSync();
export const getFirstInstallTime = (): Promise<number> => DeviceInfo.getFirstInstallTime();
export const getBuildNumber = (): string => DeviceInfo.getBuildNumber();
export const getVersion = (): string => DeviceInfo.getVersion();
export const getBundleId = (): string => DeviceInfo.getBundleId();
export const getDeviceModel = (): string => DeviceInfo.getDeviceId();
export const getDeviceBrand = (): string => DeviceInfo.getBrand();
export const getIsLocationEnabled = (): boolean => DeviceInfo.isLocationEnabledSync();
export const getBatteryLevel = (): Promise<number> => DeviceInfo.getBatteryLevel();
export const getIsBatteryCharging = (): Promise<boolean> => DeviceInfo.isBatteryCharging();
export const getUserAgent = (): Promise<string> => DeviceInfo.getUserAgent();
export const getDeviceName = (): Promise<string> => DeviceInfo.getDeviceName();

/** Null when the user limits ad tracking. */
export const getAdvertisingId = async (): Promise<string | null> => {
  const info = await device()?.getAdvertisingInfo();
  return info && !info.isAdTrackingLimited ? info.id : null;
};

export const getIsDeviceRooted = async (): Promise<boolean | undefined> =>
  isIOS ? undefined : device()?.isRooted();

export const getIsDeviceContactlessCompatible = async (): Promise<boolean> =>
  (await nativeModule<NativeCard>('LumoraCardHelper')?.isDeviceContactlessCompatible()) ?? false;

export const getIsDeviceContactlessEnabled = async (): Promise<boolean> =>
  isIOS ? getIsDeviceContactlessCompatible() : ((await device()?.isContactlessEnabled()) ?? false);

/** False where the system has no way there. */
export const openLocationSettings = (): Promise<void> | false =>
  !isIOS && Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');
