import { PermissionsAndroid, Platform } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { nativeModule } from '../nativeModule';
import type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

export type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

/** On iOS. */
interface NativeLocation {
  getPermissionStatus(): Promise<string>;
  requestPermission(kind: 'whenInUse' | 'always'): Promise<boolean>;
}

const location = () => nativeModule<NativeLocation>('LocationHelper');

export const getAndroidLevel = (): number => Number(Platform.Version);

export const checkPermission = (permission: AndroidPermission): Promise<boolean> =>
  PermissionsAndroid.check(permission);

export const requestPermission = (
  permission: AndroidPermission,
  rationale: Rationale,
): Promise<PermissionAnswer> => PermissionsAndroid.request(permission, rationale);

export const requestPermissions = (
  permissions: AndroidPermission[],
): Promise<Partial<Record<AndroidPermission, PermissionAnswer>>> =>
  PermissionsAndroid.requestMultiple(permissions);

/** As the location service names it: "notDetermined", "authorizedFine", "authorizedAlways" and others. */
export const getLocationStatus = async (): Promise<string> => {
  if (isIOS) return (await location()?.getPermissionStatus()) ?? 'notDetermined';
  if (await checkPermission('android.permission.ACCESS_FINE_LOCATION')) return 'authorizedFine';
  return (await checkPermission('android.permission.ACCESS_COARSE_LOCATION'))
    ? 'authorizedCoarse'
    : 'notDetermined';
};

/** iOS only. */
export const requestLocation = async (kind: 'whenInUse' | 'always'): Promise<boolean> =>
  (await location()?.requestPermission(kind)) ?? false;
