import { amplitudeClient } from '#/core/analytics/facade';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { getStore } from '#/core/state/storeHolder';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { showAlert } from '#/platform/system/alert';
import { setIsAlertPresent } from './actions';
import { getStoreLink } from './storeLinks';

const openStore = (country: CountryCode) => {
  const url = getStoreLink(country);
  openLinkingURL({ url, forceExternalBrowser: true });
  return url;
};

// A newer check may have ended the one that showed the alert, so the buttons act by themselves.

/** Resolves when the button is pressed. The next check shows the alert again, until the app is upgraded. */
export const showForceUpgradeAlert = (country: CountryCode) =>
  new Promise<void>(resolve => {
    const upgrade = () => {
      openStore(country);
      getStore().dispatch(setIsAlertPresent(false));
      resolve();
    };
    showAlert(t('forceUpgrade.forceUpgradeTitle'), t('forceUpgrade.forceUpgradeContent'), [
      { text: t('forceUpgrade.confirmButton'), onPress: upgrade },
    ]);
  });

/** Resolves when a button is pressed. The mark stays, so that nothing more shows in this session. */
export const showOptionalUpgradeAlert = (country: CountryCode, isLogging: boolean) =>
  new Promise<void>(resolve => {
    const eventName = 'AppVersionCheck - Optional Upgrade Button Click- ';
    const cancel = () => {
      if (isLogging) amplitudeClient.logEvent(`${eventName}Cancel`);
      resolve();
    };
    const upgrade = () => {
      const url = openStore(country);
      if (isLogging) amplitudeClient.logEventWithProps(`${eventName}Upgrade`, { url });
      resolve();
    };
    showAlert(t('forceUpgrade.optionalUpgradeTitle'), t('forceUpgrade.optionalUpgradeContent'), [
      { text: t('forceUpgrade.cancelButton'), style: 'cancel', onPress: cancel },
      { text: t('forceUpgrade.confirmButton'), onPress: upgrade },
    ]);
  });
