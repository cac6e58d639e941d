/*
 * Keeps analytics calls in the browser's record instead of sending them, all under one service
 * name and with their arguments in the order given.
 */
import type { AppAnalytics } from './appAnalytics.types';
import { recordCall } from './calls.web';

const service = 'appAnalytics';

export const appAnalytics: AppAnalytics = {
  setCollectionEnabled: enabled => recordCall(service, 'setCollectionEnabled', enabled),
  // Without parameters, the record still holds `undefined` as its second detail.
  logEvent: (name, parameters) => recordCall(service, 'logEvent', name, parameters),
  logScreenView: parameters => recordCall(service, 'logScreenView', parameters),
  setUserId: id => recordCall(service, 'setUserId', id),
  setUserProperty: (name, value) => recordCall(service, 'setUserProperty', name, value),
};
