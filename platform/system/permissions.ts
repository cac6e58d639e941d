import { PermissionsAndroid, Platform } from 'react-native';

import { nativeModule } from '../nativeModule';
import type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

export type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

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
export const getLocationStatus = async (): Promise<string> =>
  (await location()?.getPermissionStatus()) ?? 'notDetermined';

/** iOS only. */
export const requestLocation = async (kind: 'whenInUse' | 'always'): Promise<boolean> =>
  (await location()?.requestPermission(kind)) ?? false;
