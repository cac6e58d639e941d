/*
 * Shows the terms of service in a LegalPage. A caller may pass an anchor, which goes into the
 * building of the address; without one it is undefined.
 */
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { useAppSelector } from '../../state/hooks';
import { LegalPage } from '../components/LegalPage';
import { getTermsOfServiceURL } from '../legalAddresses';

export const TermsContainer = ({ anchor }: { anchor?: string }) => (
  <LegalPage
    name={t('sharedComponents.termsOfService')}
    url={getTermsOfServiceURL(useAppSelector(getCountryCode), I18n.currentLocale(), anchor)}
  />
);
