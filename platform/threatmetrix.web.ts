import { randomUUID } from 'expo-crypto';

import { recordCall } from './calls.web';

export const configureThreatmetrix = (_config: Record<string, unknown>) =>
  recordCall('threatmetrix', 'configure');

export const doProfileRequest = async (sessionId: string): Promise<string | null> => {
  recordCall('threatmetrix', 'doProfileRequest');
  return sessionId || randomUUID();
};
