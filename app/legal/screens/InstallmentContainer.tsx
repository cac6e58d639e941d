/*
 * Shows the installment agreement in a LegalPage. The country is read from the store on render,
 * the locale from I18n at the same moment.
 */
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { useAppSelector } from '../../state/hooks';
import { LegalPage } from '../components/LegalPage';
import { getInstallmentURL } from '../legalAddresses';

export const InstallmentContainer = () => (
  <LegalPage
    name={t('sharedComponents.installmentAgreement')}
    url={getInstallmentURL(useAppSelector(getCountryCode), I18n.currentLocale())}
  />
);
