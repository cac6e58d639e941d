import { select } from 'redux-saga/effects';

import { amplitudeClient, analyticsTracker } from '../analytics/facade';
import {
  getCreditCheckAgreementEnabled,
  getRegistrationRedesignV1Enabled,
  getScreenAnalyticsLoggingEnabled,
} from '../featureFlags/selectors';
import type { AnyAction, RootState, Saga } from '../state/types';
import { TRACK_SCREEN_NAMES } from './trackScreenNames';

const getConditionalScreenName = (route: string, screenName: string) => {
  if (route === 'ordersManagement') return `${screenName} - V2`;
  return route === 'customPaymentBottomSheet' ? 'Custom Amount' : screenName;
};

// Several routes share these screens' names.
const REGISTRATION_SCREENS = new Set(
  ['register', 'registerAddCard', 'registerAddCardV2'].map(route => TRACK_SCREEN_NAMES[route]),
);

const getConditionalParams = (state: RootState, screenName: string) =>
  REGISTRATION_SCREENS.has(screenName)
    ? {
        registrationRedesignEnabled: getRegistrationRedesignV1Enabled(state),
        creditCheckAgreementEnabled: getCreditCheckAgreementEnabled(state),
      }
    : undefined;

export function* doRouteNavigated({ payload }: AnyAction): Saga {
  const { route: routeName, params } = payload;
  if (!routeName) return;
  analyticsTracker.trackScreen(routeName);

  const state: RootState = yield select();
  const screenName = TRACK_SCREEN_NAMES[routeName];
  if (!screenName || !getScreenAnalyticsLoggingEnabled(state) || params?.bypassEventLog) return;
  amplitudeClient.logEventWithProps(`Viewed ${getConditionalScreenName(routeName, screenName)}`, {
    screenName,
    routeName,
    logParams: { ...params?.logParams, ...getConditionalParams(state, screenName) },
  });
}
