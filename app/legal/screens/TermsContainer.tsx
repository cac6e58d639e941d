import { useSelector } from 'react-redux';

import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { LegalPage } from '../components/LegalPage';
import { getTermsOfServiceURL } from '../legalAddresses';

export const TermsContainer = ({ anchor }: { anchor?: string }) => (
  <LegalPage
    name={t('sharedComponents.termsOfService')}
    url={getTermsOfServiceURL(useSelector(getCountryCode), I18n.currentLocale(), anchor)}
  />
);
