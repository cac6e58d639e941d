/*
 * Hands analytics calls to the native module `FirebaseAnalyticsHelper`, looked up once on loading;
 * if that gave nothing, each call does nothing and throws no error.
 */
import { nativeModule } from '../nativeModule';
import type { AppAnalytics } from './appAnalytics.types';

const native = nativeModule<AppAnalytics>('FirebaseAnalyticsHelper');

export const appAnalytics: AppAnalytics = {
  setCollectionEnabled: enabled => native?.setCollectionEnabled(enabled),
  logEvent: (name, parameters) => native?.logEvent(name, parameters),
  logScreenView: parameters => native?.logScreenView(parameters),
  setUserId: id => native?.setUserId(id),
  setUserProperty: (name, value) => native?.setUserProperty(name, value),
};
