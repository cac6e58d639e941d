import { playsIPhone } from '../device/phoneChoice.web';
import { askForLocation, readLocationAnswer } from '../device/phoneLocation.web';
import type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

export type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

/** The played phone asks for the position once, as Android did before its level 29. */
export const getAndroidLevel = (): number => 28;

export const getLocationStatus = async (): Promise<string> => {
  const answer = readLocationAnswer();
  if (answer !== 'allowed') return answer === 'refused' ? 'denied' : 'notDetermined';
  // As on most iPhones, the position is given only while the app is in use.
  return playsIPhone() ? 'authorizedWhenInUse' : 'authorizedFine';
};

const askForCamera = async () => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true });
  stream.getTracks().forEach(track => track.stop());
  return true;
};

const ask = async (permission: AndroidPermission): Promise<PermissionAnswer> => {
  let isGranted = true;
  if (permission.endsWith('_LOCATION')) isGranted = await askForLocation();
  if (permission.endsWith('CAMERA')) isGranted = await askForCamera().catch(() => false);
  return isGranted ? 'granted' : 'denied';
};

export const checkPermission = async (permission: AndroidPermission): Promise<boolean> =>
  permission.endsWith('_LOCATION') && readLocationAnswer() === 'allowed';

export const requestPermission = (
  permission: AndroidPermission,
  _rationale: Rationale,
): Promise<PermissionAnswer> => ask(permission);

export const requestPermissions = async (
  permissions: AndroidPermission[],
): Promise<Partial<Record<AndroidPermission, PermissionAnswer>>> => {
  const answers: Partial<Record<AndroidPermission, PermissionAnswer>> = {};
  for (const permission of permissions) answers[permission] = await ask(permission);
  return answers;
};

export const requestLocation = (_kind: 'whenInUse' | 'always'): Promise<boolean> =>
  askForLocation();
