import { settings } from '#/core/config/settings';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';
import type { CountryCode, Region } from '#/core/constants/regions';
import type { AccessToken } from '#/features/comingIn/auth/types';

export interface DeviceInfo {
  batteryLevel?: number;
  isBatteryCharging?: boolean;
  deviceName?: string;
  /** Known on Android only. */
  isAndroidDeviceRooted?: boolean;
}

/** The connectivity record of the device slice. */
interface Connection {
  isConnected?: boolean | string | null;
  type?: string | null;
  isConnectionExpensive?: boolean | string | null;
  ssid?: string | null;
  strength?: number | string | null;
  ipAddress?: string | null;
  carrier?: string | null;
}

export interface Location {
  latitude: number;
  longitude: number;
}

interface TokenListener {
  onToken: (accessToken: string) => void;
  onFailure?: (error: unknown) => void;
}

// What request code knows of the consumer and the device without the store. The flows that learn a value
// write it here; headers and addresses read it when a request is built.
let token: AccessToken | null = null;
let consumerId: string | null = null;
let countryCode: CountryCode | null = null;
let region: Region | null = null;
let locale: string | null = null;
let deviceInfo: DeviceInfo | null = null;
let connection: Connection | null = null;
let location: Location | null = null;
let tokenListeners: TokenListener[] = [];

const takeTokenListeners = () => {
  const waiting = tokenListeners;
  tokenListeners = [];
  return waiting;
};

/** Also answers everyone who waits for a new token, once. */
export const setAuthToken = (record: AccessToken | null | undefined) => {
  token = record ?? null;
  takeTokenListeners().forEach(({ onToken }) => onToken(getCurrentAccessToken()));
};
export const getCurrentToken = () => token;
export const getCurrentAccessToken = () => token?.accessToken ?? '';

/** The next `setAuthToken` calls `onToken` with its access token, "" when it has none. */
export const pushTokenRefershListner = (
  onToken: TokenListener['onToken'],
  onFailure?: TokenListener['onFailure'],
) => {
  tokenListeners.push({ onToken, onFailure });
};

/** No new token will come. Who gave no `onFailure` goes on waiting. */
export const failTokenListeners = (error: unknown) => {
  takeTokenListeners().forEach(listener => {
    if (listener.onFailure) listener.onFailure(error);
    else tokenListeners.push(listener);
  });
};

/** The guest user's id while browsing as a guest, the consumer's once signed in. */
export const setConsumerId = (id: string | null | undefined) => {
  consumerId = id ?? null;
};
export const getConsumerId = () => consumerId ?? '';

export const setCountryCode = (code: CountryCode | null | undefined) => {
  countryCode = code ?? null;
};
export const getCountryCode = (): CountryCode =>
  countryCode ?? DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion];

export const setRegion = (value: Region | null | undefined) => {
  region = value ?? null;
};
export const getRegion = () => region;

export const setCurrentLocale = (code: string | null | undefined) => {
  locale = code ?? null;
};
export const getCurrentLocale = () => locale;

export const setDeviceInfo = (info: DeviceInfo | null) => {
  deviceInfo = info;
};
export const getDeviceInfo = () => deviceInfo;

export const setConnection = (record: Connection | null) => {
  connection = record;
};
export const getConnection = () => connection;

export const setLocation = (position: Location | null) => {
  location = position;
};
export const getLocation = () => location;
