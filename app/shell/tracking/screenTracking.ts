/*
 * Turns a navigation into a screen view for the app's analytics and, where allowed, a 'Viewed …'
 * product event. doRouteNavigated looks up the screen's name by its route, and helpers adjust the
 * event's title and add flag values for registration screens.
 */
import { amplitudeClient, analyticsTracker } from '#/core/analytics/facade';
import {
  getCreditCheckAgreementEnabled,
  getRegistrationRedesignV1Enabled,
  getScreenAnalyticsLoggingEnabled,
} from '#/core/featureFlags/selectors';
import type { navigateToRouteRoutine } from '#/core/navigation/actions';
import type { Action } from '#/core/state/actions';
import { selectState } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { TRACK_SCREEN_NAMES } from './trackScreenNames';

/** Every screen may be opened with these. */
interface LoggingParams {
  logParams?: object;
  /**
   * Holds back the product event only; the screen view is still tracked.
   */
  bypassEventLog?: boolean;
}

/**
 * Changes only the event's title: 'ordersManagement' becomes 'Viewed Orders Management - V2',
 * while the screenName property stays 'Orders Management'.
 */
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

export function* doRouteNavigated({
  payload,
}: Action<typeof navigateToRouteRoutine.TRIGGER>): Saga {
  const routeName = payload.route;
  const params: LoggingParams | undefined = payload.params;
  if (!routeName) return;
  // Comes before the checks below, so routes without a screen name are tracked as well.
  analyticsTracker.trackScreen(routeName);

  const state = yield* selectState();
  const screenName = TRACK_SCREEN_NAMES[routeName];
  if (!screenName || !getScreenAnalyticsLoggingEnabled(state) || params?.bypassEventLog) return;
  // In logParams the flag values are spread last and win over route parameters of the same name.
  // For other screens undefined is spread, which adds nothing.
  amplitudeClient.logEventWithProps(`Viewed ${getConditionalScreenName(routeName, screenName)}`, {
    screenName,
    routeName,
    logParams: { ...params?.logParams, ...getConditionalParams(state, screenName) },
  });
}
