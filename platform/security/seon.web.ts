import { recordCall } from '../measuring/calls.web';

export const getSeonDeviceInfo = async (sessionId: string): Promise<string | null> => {
  recordCall('seon', 'getDeviceInfo');
  return `browser-${sessionId}`;
};
