import { isIOS } from '#/core/helpers/platform';
import {
  type AndroidPermission,
  checkPermission,
  getAndroidLevel,
  getLocationStatus,
  requestLocation,
  requestPermissions,
} from '#/platform/system/permissions';
import type { LocationPermissionStatus } from './types';

const BACKGROUND_LOCATION = 'android.permission.ACCESS_BACKGROUND_LOCATION';
const COARSE_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';
const BLUETOOTH_SCAN = 'android.permission.BLUETOOTH_SCAN';

/** From this level on Android grants the background apart from the foreground. */
const SEPARATE_BACKGROUND_LEVEL = 29;
const BLUETOOTH_LEVEL = 31;

export const getPermissionStatus = (): Promise<string> => getLocationStatus();

export const getPermission = async (): Promise<LocationPermissionStatus> => {
  if (isIOS) {
    const status = await getLocationStatus();
    const background = status === 'authorizedAlways';
    return { foreground: background || status === 'authorizedWhenInUse', background };
  }
  const isSeparate = getAndroidLevel() >= SEPARATE_BACKGROUND_LEVEL;
  if (isSeparate && (await checkPermission(BACKGROUND_LOCATION))) {
    return { foreground: true, background: true };
  }
  const foreground = ['authorizedFine', 'authorizedCoarse'].includes(await getLocationStatus());
  return { foreground, background: foreground && !isSeparate };
};

export const requestBackgroundPermission = async (): Promise<boolean> => {
  if (isIOS) return requestLocation('always');
  const level = getAndroidLevel();
  // Newer Androids may pass over a question for the fine one alone.
  const asked: AndroidPermission[] = [FINE_LOCATION, COARSE_LOCATION];
  if (level === SEPARATE_BACKGROUND_LEVEL) asked.push(BACKGROUND_LOCATION);
  if (level >= BLUETOOTH_LEVEL) asked.push(BLUETOOTH_SCAN);
  const answers = await requestPermissions(asked);
  // Later levels grant the background in the system's settings only.
  const decisive = level === SEPARATE_BACKGROUND_LEVEL ? BACKGROUND_LOCATION : FINE_LOCATION;
  return answers[decisive] === 'granted';
};

/** iOS only. */
export const requestForegroundPermission = (): Promise<boolean> => requestLocation('whenInUse');
