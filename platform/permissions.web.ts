import type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';
import { playsIPhone } from './phoneChoice.web';

export type { AndroidPermission, PermissionAnswer, Rationale } from './permissions.types';

const LOCATION_STATUSES: Record<PermissionState, string> = {
  granted: 'authorizedFine',
  denied: 'denied',
  prompt: 'notDetermined',
};

/** A browser asks for the position once, as Android did before its level 29. */
export const getAndroidLevel = (): number => 28;

export const getLocationStatus = async (): Promise<string> => {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return state === 'granted' && playsIPhone() ? 'authorizedAlways' : LOCATION_STATUSES[state];
};

const UNANSWERED_AFTER = 20_000;

const askForLocation = () =>
  new Promise<boolean>(resolve => {
    // Unlike a phone's, a browser's question can be left standing.
    setTimeout(() => resolve(false), UNANSWERED_AFTER);
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
    );
  });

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
  permission.endsWith('_LOCATION') && (await getLocationStatus()) === 'authorizedFine';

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
