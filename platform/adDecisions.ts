import type { SendDecisionRequest } from './adDecisions.types';
import { nativeModule } from './nativeModule';

export const sendDecisionRequest: SendDecisionRequest = async (host, request) => {
  const service = nativeModule<{ getDecisions: SendDecisionRequest }>('AdDecisionHelper');
  if (!service) throw new Error('The shell has no module for ad decisions');
  return service.getDecisions(host, request);
};
