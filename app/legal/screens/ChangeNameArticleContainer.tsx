/*
 * Shows the article on changing one's name in a LegalPage. Its title comes from the texts for
 * deactivating an account, so editing that text changes both.
 */
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { useAppSelector } from '../../state/hooks';
import { LegalPage } from '../components/LegalPage';
import { getChangeNameArticleURL } from '../legalAddresses';

export const ChangeNameArticleContainer = () => (
  <LegalPage
    name={t('consumer.deactivateAccount.mainPage.articleTitle')}
    url={getChangeNameArticleURL(useAppSelector(getCountryCode), I18n.currentLocale())}
  />
);
