import { nativeModule } from '../nativeModule';
import type { ProductAnalytics } from './productAnalytics.types';

const native = nativeModule<ProductAnalytics>('AmplitudeHelper');

export const productAnalytics: ProductAnalytics = {
  init: key => native?.init(key),
  logEvent: (name, properties) => native?.logEvent(name, properties),
  setUserId: id => native?.setUserId(id),
  setUserProperties: properties => native?.setUserProperties(properties),
};
