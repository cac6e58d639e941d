import { setCrashAttribute } from '../../platform/crashLog';
import { getUniqueId } from '../device/deviceFacts';

/** Later crash reports name the consumer. */
export const identifyUserForErrors = (email: string, id: string) => {
  setCrashAttribute('email', email);
  setCrashAttribute('consumerId', id);
};

/** Later crash reports name the device. */
export const identifyDeviceForErrors = () => setCrashAttribute('deviceId', getUniqueId());
