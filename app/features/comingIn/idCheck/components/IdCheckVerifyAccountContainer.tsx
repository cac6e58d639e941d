import { LegalPage } from '#/features/account/legal/components/LegalPage';
import { onePageFor } from '#/features/account/legal/countryPages';
import { getLegalURL, type LegalTable } from '#/features/account/legal/getLegalURL';

const IN_ENGLISH = 'How-can-I-verify-my-account-';

const ARTICLES: LegalTable = {
  ...onePageFor(['AU'], ['lumoraHelp', `/hc/en-au/articles/360001114266-${IN_ENGLISH}`]),
  ...onePageFor(['NZ'], ['lumoraHelp', `/hc/en-nz/articles/360001114266-${IN_ENGLISH}`]),
  ...onePageFor(['GB'], ['varnelUKHelp', `/hc/en-gb/articles/360026982111-${IN_ENGLISH}`]),
  ...onePageFor(
    ['FR'],
    ['varnelHelp', '/hc/fr-fr/articles/900007072583-Comment-puis-je-v%C3%A9rifier-mon-compte-'],
  ),
  ...onePageFor(
    ['IT'],
    ['varnelHelp', '/hc/it/articles/900007072583-Come-posso-verificare-il-mio-account-'],
  ),
  ...onePageFor(
    ['ES'],
    ['varnelHelp', '/hc/es-es/articles/900007072583--C%C3%B3mo-puedo-verificar-mi-cuenta-'],
  ),
};

/** The help centre's article on how to verify an account. */
export const IdCheckVerifyAccountContainer = () => (
  <LegalPage getUrl={country => getLegalURL(country, undefined, ARTICLES)} />
);
