import { CONTINENT, EVERYWHERE, onePageFor } from './countryPages';
import type { LegalTable, PageAddress } from './getLegalURL';

const help = (language: string, page: string): PageAddress => [
  'lumoraHelp',
  `/hc/${language}/${page}`,
];

const britishHelp = (page: string) =>
  onePageFor(['GB', ...CONTINENT], ['varnelUKHelp', `/hc/en-gb/${page}`]);

const REDUCE_LIMIT = 'articles/900007666243-Can-I-reduce-the-amount-I-can-spend-';
const CHANGE_NAME = 'articles/900002973003-I-need-to-change-my-name-on-the-account-';

export const HARDSHIP_HELP_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = onePageFor(
  EVERYWHERE,
  help('en-us', 'articles/115005264166-Difficulty-paying-on-time-or-facing-financial-hardship-'),
);

export const REDUCE_LIMIT_ARTICLE_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  AU: { 'en-AU': help('en-au', REDUCE_LIMIT) },
  NZ: { 'en-NZ': help('en-nz', REDUCE_LIMIT) },
  US: { 'en-US': help('en-us', REDUCE_LIMIT) },
  CA: {
    'en-CA': help('en-ca', REDUCE_LIMIT),
    'fr-CA': help('fr-ca', 'articles/218320803-Combien-puis-je-d%C3%A9penser-avec-Lumora-'),
  },
  ...britishHelp('articles/900006673566-Can-I-reduce-the-amount-I-can-spend-'),
};

export const CHANGE_NAME_ARTICLE_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  AU: { 'en-AU': help('en-au', CHANGE_NAME) },
  NZ: { 'en-NZ': help('en-nz', CHANGE_NAME) },
  US: { 'en-US': help('en-us', 'requests/new?ticket_form_id=197866') },
  CA: { 'en-CA': help('en-ca', 'requests/new') },
  ...britishHelp('requests/new'),
};

export const OPTOUT_URL_BY_COUNTRY_CODE_AND_LOCALE: LegalTable = {
  AU: {
    'en-AU': help(
      'en-au',
      'articles/360032351471-How-to-opt-out-of-push-notifications-or-marketing-email-updates',
    ),
  },
  NZ: {
    'en-NZ': help(
      'en-nz',
      'articles/360032351471-How-to-opt-out-of-marketing-push-notifications-or-emails',
    ),
  },
};
