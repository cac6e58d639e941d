import { isIOS } from '#/core/helpers/platform';
import {
  type AndroidPermission,
  checkPermission,
  getAndroidLevel,
  type PermissionAnswer,
  type Rationale,
  requestPermission,
} from '#/platform/system/permissions';

/** iOS asks by itself at the first use. */
const request = async (
  permission: AndroidPermission,
  rationale: Rationale,
): Promise<PermissionAnswer> => {
  if (isIOS) return 'granted';
  try {
    if (await checkPermission(permission)) return 'granted';
    return await requestPermission(permission, rationale);
  } catch {
    return 'denied';
  }
};

export const requestCamera = async (rationale: Rationale): Promise<boolean> =>
  (await request('android.permission.CAMERA', rationale)) === 'granted';

/** From this level on Android refuses it unasked, and nothing needs it. */
const LEVEL_WITHOUT_STORAGE_PERMISSION = 33;

export const requestWriteExternalStorage = async (
  rationale: Rationale,
): Promise<PermissionAnswer> =>
  getAndroidLevel() >= LEVEL_WITHOUT_STORAGE_PERMISSION
    ? 'granted'
    : request('android.permission.WRITE_EXTERNAL_STORAGE', rationale);
