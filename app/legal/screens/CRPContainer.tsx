/*
 * Shows the credit reporting policy in a LegalPage, at the address made from the consumer's
 * country in the store and the current locale.
 */
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { useAppSelector } from '../../state/hooks';
import { LegalPage } from '../components/LegalPage';
import { getCreditReportingPolicyURL } from '../legalAddresses';

export const CRPContainer = () => (
  <LegalPage
    name={t('sharedComponents.crp')}
    url={getCreditReportingPolicyURL(useAppSelector(getCountryCode), I18n.currentLocale())}
  />
);
