/*
 * Builds the address of the issuer's PIN page and recognises the address to which that page goes
 * when it is done. Both sides use successUrl, so they agree on the host.
 */
import { settings } from '#/core/config/settings';
import { type CountryCode, DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';

interface Visit {
  pinToken: string | null;
  consumerId: string | null;
  cardToken: string | null;
  country?: CountryCode | null;
}

const successUrl = () => `${settings.siteHosts.lumora}/`;

/** The card issuer's page. It ends by going to the service's web site. */
export const getPinWidgetUrl = ({ pinToken, consumerId, cardToken, country }: Visit) => {
  const { marqetaWidgetBaseURL, marqetaAppIdByCountry, defaultRegion } = settings;
  // A null value becomes an empty parameter, such as "card_token=", never the word "null".
  const query = Object.entries({
    one_time_token: pinToken,
    user_token: consumerId,
    card_token: cardToken,
    application_id:
      marqetaAppIdByCountry[country ?? DEFAULT_COUNTRY_CODES_BY_REGION[defaultRegion]],
    success_url: successUrl(),
    display_headers: 'false',
  }).map(([name, value]) => `${name}=${value ?? ''}`);
  return `${marqetaWidgetBaseURL}/set_pin?${query.join('&')}`;
};

export const isPinWidgetSuccess = (url: string) => {
  // In development the issuer can share the web site's host.
  if (url.startsWith(`${settings.marqetaWidgetBaseURL}/`)) return false;
  try {
    // Only hostnames are compared, so /en-US on the site counts too. Text that is no URL throws
    // and gives false.
    return new URL(url).hostname === new URL(successUrl()).hostname;
  } catch {
    return false;
  }
};
