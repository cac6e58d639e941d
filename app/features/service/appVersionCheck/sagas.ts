import { amplitudeClient } from '#/core/analytics/facade';
import { getVersion } from '#/core/config/deviceFacts';
import type { CountryCode } from '#/core/constants/regions';
import { I18n } from '#/core/i18n/I18n';
import { call, put, selectState, takeLatest } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { POST_AUTH_FINISHED } from '#/features/comingIn/launch/actions';
import { deviceActions } from '#/features/service/device/actions';
import { setIsAlertPresent } from './actions';
import { isAtOrBelow } from './isAtOrBelow';
import { isOptionalUpgradeDue } from './isOptionalUpgradeDue';
import {
  getAppVersionCheckEnabled,
  getAppVersionCheckForceUpgradeVersion,
  getAppVersionCheckLocale,
  getAppVersionCheckLogging,
  getAppVersionCheckOptionalUpgradeVersion,
  getAppVersionCheckShowOptionalUpgradeCount,
  getIsAlertPresent,
} from './selectors';
import { showForceUpgradeAlert, showOptionalUpgradeAlert } from './upgradeAlerts';

const isCheckDue = (state: RootState) =>
  getAppVersionCheckEnabled(state) && getIsAuthenticated(state) && !getIsAlertPresent(state);

function* doCheckAppVersion(): Saga {
  const state = yield* selectState();
  if (!isCheckDue(state)) return;

  const locales = getAppVersionCheckLocale(state);
  if (locales) {
    I18n.store(locales);
    I18n.clearCache();
  }

  const isLogging = getAppVersionCheckLogging(state);
  const countryCode: CountryCode = getCountryCode(state);

  if (isAtOrBelow(getVersion(), getAppVersionCheckForceUpgradeVersion(state))) {
    yield* put(setIsAlertPresent(true));
    if (isLogging) amplitudeClient.logEvent('AppVersionCheck - Show Force Upgrade Alert');
    yield* call(showForceUpgradeAlert, countryCode);
    return;
  }

  const isDue = yield* call(
    isOptionalUpgradeDue,
    getAppVersionCheckOptionalUpgradeVersion(state),
    getAppVersionCheckShowOptionalUpgradeCount(state),
  );
  if (!isDue) return;
  yield* put(setIsAlertPresent(true));
  if (isLogging) amplitudeClient.logEvent('AppVersionCheck - Show Optional Upgrade Alert');
  yield* call(showOptionalUpgradeAlert, countryCode, isLogging);
}

export function* appVersionCheckSagas(): Saga {
  yield* takeLatest(
    [POST_AUTH_FINISHED, deviceActions.APP_DID_ENTER_FOREGROUND],
    doCheckAppVersion,
  );
}
