import { recordCall } from '../measuring/calls.web';
import { randomUUID } from '../security/randomUUID';
import { playsIPhone, readPhoneChoice } from './phoneChoice.web';

const UNIQUE_ID = 'deviceId';
const INSTALL_TIME = 'firstInstallTime';

/** Kept by the browser, as a phone keeps it. */
const remember = (key: string, create: () => string): string => {
  const held = localStorage.getItem(key);
  if (held) return held;
  const created = create();
  localStorage.setItem(key, created);
  return created;
};

export const getUniqueId = (): string => remember(UNIQUE_ID, randomUUID);
export const getFirstInstallTime = async (): Promise<number> =>
  Number(remember(INSTALL_TIME, () => String(Date.now())));
export const getBuildNumber = (): string => '1';
export const getVersion = (): string => '1.0.0';
export const getBundleId = (): string => 'example.lumora.browser';
export const getDeviceModel = (): string => (playsIPhone() ? 'iPhone' : 'Browser');
export const getDeviceBrand = (): string => 'Web';
export const getIsLocationEnabled = (): boolean => readPhoneChoice().location !== 'off';
export const getBatteryLevel = async (): Promise<number> => 1;
export const getIsBatteryCharging = async (): Promise<boolean> => true;
export const getUserAgent = async (): Promise<string> => navigator.userAgent;
export const getDeviceName = async (): Promise<string> => 'Browser';
export const getAdvertisingId = async (): Promise<string | null> => null;
export const getIsDeviceRooted = async (): Promise<boolean | undefined> =>
  playsIPhone() ? undefined : false;

/** A phone that pays contactless shows more of the app. */
export const getIsDeviceContactlessCompatible = async (): Promise<boolean> =>
  !readPhoneChoice().noContactless;
export const getIsDeviceContactlessEnabled = async (): Promise<boolean> => true;

export const openLocationSettings = (): Promise<void> | false => {
  if (playsIPhone()) return false;
  recordCall('device', 'openLocationSettings');
  return Promise.resolve();
};
