/*
 * Shows the privacy policy in a LegalPage, with the country from the store and the current locale
 * deciding which address it loads.
 */
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { useAppSelector } from '../../state/hooks';
import { LegalPage } from '../components/LegalPage';
import { getPrivacyPolicyURL } from '../legalAddresses';

export const PrivacyContainer = () => (
  <LegalPage
    name={t('sharedComponents.privacyPolicy')}
    url={getPrivacyPolicyURL(useAppSelector(getCountryCode), I18n.currentLocale())}
  />
);
