import { Platform } from 'react-native';
import { getDeviceId } from 'react-native-device-info';

export const getSystemName = (): string => Platform.OS;

/** `Platform.isPad` is false there: an app made for iPhones is told that it runs on one. */
export const isIPad = Platform.OS === 'ios' && getDeviceId().startsWith('iPad');
