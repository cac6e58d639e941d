/*
 * Rows for the help centre, where the params choose the starting point: a section, a tab by index
 * or an article. The consumer nobody starts at the categories.
 */
import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  {
    route: 'zendeskHelpCenter',
    consumer: 'jordan',
    params: { initSectionId: '203372906' },
    see: ['Returns and refunds', 'When will I get my refund?'],
  },
  { route: 'zendeskHelpCenter', consumer: 'jordan', params: { initIndex: 1 }, see: 'Sam, Me' },
  { route: 'zendeskHelpCenter', consumer: 'nobody', see: 'Choose a category' },
  {
    route: 'zendeskHelpArticle',
    consumer: 'jordan',
    params: { id: '218320803' },
    see: 'How is my spending limit decided?',
  },
];
