import { getUniqueId } from '#/core/config/deviceFacts';
import { GUEST_EMAIL } from '#/core/constants/login';
import { setCrashAttribute } from '#/platform/measuring/crashLog';
import { setCrashTag, setCrashUser } from '#/platform/measuring/crashReporting';

/** Later crash reports name the consumer. */
export const identifyUserForErrors = (email: string, id: string) => {
  setCrashAttribute('email', email);
  setCrashAttribute('consumerId', id);
  setCrashUser({ id });
  setCrashTag('consumerId', id);
  setCrashTag('isGuest', String(email === GUEST_EMAIL));
};

/** Later crash reports name the device. */
export const identifyDeviceForErrors = () => setCrashAttribute('deviceId', getUniqueId());
