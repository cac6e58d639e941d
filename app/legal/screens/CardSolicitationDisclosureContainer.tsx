/*
 * Shows the card solicitation disclosure in a LegalPage. The hook runs during render, so a change
 * of the stored country gives the page a new address.
 */
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { useAppSelector } from '../../state/hooks';
import { LegalPage } from '../components/LegalPage';
import { getCardSolicitationDisclosureUrl } from '../legalAddresses';

export const CardSolicitationDisclosureContainer = () => (
  <LegalPage
    name={t('sharedComponents.cardSolicitationDisclosure')}
    url={getCardSolicitationDisclosureUrl(useAppSelector(getCountryCode), I18n.currentLocale())}
  />
);
