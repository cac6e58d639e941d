import { recordCall } from './calls.web';
import type { ProductAnalytics } from './productAnalytics.types';

const service = 'productAnalytics';

export const productAnalytics: ProductAnalytics = {
  init: () => recordCall(service, 'init'),
  logEvent: (name, properties) => recordCall(service, 'logEvent', name, properties),
  setUserId: id => recordCall(service, 'setUserId', id),
  setUserProperties: properties => recordCall(service, 'setUserProperties', properties),
};
