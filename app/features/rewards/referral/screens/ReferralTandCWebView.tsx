import type { CountryCode } from '#/core/constants/regions';
import { LegalPage } from '#/features/account/legal/components/LegalPage';
import { commonOrBritishPages } from '#/features/account/legal/countryPages';
import { getLegalURL } from '#/features/account/legal/getLegalURL';

const PAGES = commonOrBritishPages('refer-terms');

/** They exist in English alone. */
const getUrl = (country: CountryCode) => getLegalURL(country, undefined, PAGES);

export const ReferralTandCWebView = () => (
  <LegalPage nameId="referralToFriendV2.webViewTitle" getUrl={getUrl} />
);
