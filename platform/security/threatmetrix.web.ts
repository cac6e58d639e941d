import { recordCall } from '../measuring/calls.web';
import { randomUUID } from './randomUUID';

export const configureThreatmetrix = (_config: Record<string, unknown>) =>
  recordCall('threatmetrix', 'configure');

export const doProfileRequest = async (sessionId: string): Promise<string | null> => {
  recordCall('threatmetrix', 'doProfileRequest');
  return sessionId || randomUUID();
};
