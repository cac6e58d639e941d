/*
 * Rows for verifying identity before the card is used, opened by route. One route often serves
 * several rows, and the params, the flags or the consumer decide which text it shows.
 */
import type { Screen } from '../support/screenTable';

const consumer = 'jordan';
/**
 * The description is markup, but the row looks for its bare words, 'Look again', so the tags must
 * not be what the reader sees.
 */
const errorMessage = { title: 'Not verified', description: '<p>Look again</p>', cta: 'Try again' };

/**
 * idvError has three faces here: in-store use by default, 'Credit check' for MEMBERSHIP, and a
 * word about an invitation for olivia.
 */
export const screens: Screen[] = [
  {
    route: 'idvConfirmInfo',
    consumer,
    params: { isLoadingAction: 'idv/CHECK_IDV_REQUEST', idvContext: 'IN-STORE' },
    see: ["Let's verify your identity", 'Credit Report Authorization'],
  },
  { route: 'idvChangeDetails', consumer, params: { context: 'name' }, see: 'Legal middle name' },
  {
    route: 'idvChangeDetails',
    consumer,
    params: { context: 'dob' },
    see: 'Change your date of birth',
  },
  {
    route: 'idvChangeDetails',
    consumer,
    phone: { flagSet: 'older' },
    params: { context: 'name' },
    see: 'What next?',
  },
  { route: 'idvWhyThis', consumer, see: 'Encrypted & secure' },
  { route: 'idvResult', consumer, see: "Please don't close this screen" },
  { route: 'idvTryAgain', consumer, params: { errorMessage }, see: ['Not verified', 'Look again'] },
  { route: 'idvError', consumer, see: /required to use Lumora in-store/ },
  { route: 'idvError', consumer, params: { idvContext: 'MEMBERSHIP' }, see: 'Credit check' },
  { route: 'idvError', consumer: 'olivia', see: /received an invitation/ },
  { route: 'changeNameArticleWebView', consumer, see: /help cent/i },
  { route: 'cardSolicitationDisclosureWebView', consumer, see: /Card Solicitation Disclosure/i },
];
