import dayjs from 'dayjs';
import { Platform } from 'react-native';

import {
  getBuildNumber,
  getBundleId,
  getDeviceBrand,
  getDeviceModel,
  getUniqueId,
  getVersion,
} from '#/core/config/deviceFacts';
import { platformName } from '#/core/helpers/platform';
import { getConnection, getConsumerId, getDeviceInfo, getLocation } from './context';

type DeviceHeaderSet = Record<string, string>;

/** What the in-app web views add to their own user agent. */
export const applicationNameForUserAgent = `LumoraMobile/${getBuildNumber()}`;

const asText = (value: string | number | boolean | null | undefined) => String(value ?? '');

/** Describes the device and who uses it. */
export const generateLMHeaders = (isGuest = false): DeviceHeaderSet => {
  const connection = getConnection();
  const device = getDeviceInfo();
  const location = getLocation();
  return {
    'LM-BUNDLE-IDENTIFIER': asText(getBundleId()),
    'LM-VERSION': asText(getVersion()),
    'LM-BUILD': asText(getBuildNumber()),
    'LM-PLATFORM': platformName,
    'LM-PLATFORM-VERSION': asText(Platform.Version),
    'LM-DEVICE-ID': asText(getUniqueId()),
    'LM-CONNECTION-IS-CONNECTED': asText(connection?.isConnected),
    'LM-CONNECTION-TYPE': asText(connection?.type),
    'LM-CONNECTION-IS-CONNECTION-EXPENSIVE': asText(connection?.isConnectionExpensive),
    'LM-CONNECTION-SSID': asText(connection?.ssid),
    'LM-CONNECTION-STRENGTH': asText(connection?.strength),
    'LM-CONNECTION-IP-ADDRESS': asText(connection?.ipAddress),
    'LM-CONNECTION-CARRIER': asText(connection?.carrier),
    'LM-DEVICE-BATTERY': asText(device?.batteryLevel),
    'LM-DEVICE-BATTERY-IS-CHARGING': asText(device?.isBatteryCharging),
    'LM-DEVICE-NAME': asText(device?.deviceName),
    'LM-TIMESTAMP': dayjs().format(),
    'LM-LONGITUDE': asText(location?.longitude),
    'LM-LATITUDE': asText(location?.latitude),
    'LM-ANDROID-IS-DEVICE-ROOTED': asText(device?.isAndroidDeviceRooted),
    'user-agent': `LumoraMobile/${getBuildNumber()} ${platformName}/${getDeviceBrand()}/${getDeviceModel()}`,
    [isGuest ? 'Guest-UUID' : 'Consumer-UUID']: getConsumerId(),
  };
};
