import type { CountryCode } from '../../constants/regions';
import { LegalPage } from '../../legal/components/LegalPage';
import { getLegalURL } from '../../legal/getLegalURL';
import { commonOrBritishPages } from '../../legal/pages';

const PAGES = commonOrBritishPages('refer-terms');

/** They exist in English alone. */
const getUrl = (country: CountryCode) => getLegalURL(country, undefined, PAGES);

export const ReferralTandCWebView = () => (
  <LegalPage nameId="referralToFriendV2.webViewTitle" getUrl={getUrl} />
);
