import { nativeModule } from '../nativeModule';
import type { SendDecisionRequest } from './adDecisions.types';

interface AdDecisions {
  getDecisions: SendDecisionRequest;
}

export const sendDecisionRequest: SendDecisionRequest = async (host, request) => {
  const service = nativeModule<AdDecisions>('AdDecisionHelper');
  if (!service) throw new Error('The shell has no module for ad decisions');
  return service.getDecisions(host, request);
};
