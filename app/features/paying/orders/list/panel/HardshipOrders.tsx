import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useViewEvent } from '#/core/analytics/useViewEvent';
import { settings } from '#/core/config/settings';
import type { CountryCode } from '#/core/constants/regions';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { openLinkingURL } from '#/features/service/links/openUrl';

const LUMORA_COUNTRIES: CountryCode[] = ['AU', 'NZ', 'US', 'CA'];

const getPortalLoginURL = (country: CountryCode) =>
  LUMORA_COUNTRIES.includes(country)
    ? `${settings.siteHosts.lumoraPortal}/${country.toLowerCase()}/login-email`
    : `${settings.siteHosts.varnelPortal}/uk/login-email`;

/** Under a payment arrangement only the web portal has the schedule. */
export const HardshipOrders = () => {
  const country = useAppSelector(getCountryCode);

  useViewEvent('Viewed - Hardship Payment - V2');

  const openPortal = () => {
    amplitudeClient.logEvent('Clicked - Hardship Payment Schedule - V2');
    openLinkingURL({ url: getPortalLoginURL(country) });
  };

  return (
    <View style={s.pa3}>
      <LMText I18nId="orders.internalHardship.contentText1" style={s.f5} />
      <LMText
        I18nId="orders.internalHardship.contentText2"
        interpolationValues={{ appName: settings.appName }}
        style={[s.f5, s.mt3, s.mb4]}
      />
      <LMButton semiRounded I18nId="orders.internalHardship.buttonText" onPress={openPortal} />
    </View>
  );
};
