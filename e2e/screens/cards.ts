/*
 * Rows for adding and scanning payment cards, up to the bank's own check of a new card, which is
 * reached by submitting the form with a test card that is challenged.
 */
import { bankPage, submitCard, TEST_CARDS } from '../support/cardForm';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

/**
 * The scan row shows these details again, with the month padded to two digits: 4 and 2031 become
 * '04/2031'.
 */
const data = { cardBrand: 'MASTERCARD', lastFour: '0008', expiryMonth: 4, expiryYear: 2031 };

export const screens: Screen[] = [
  {
    route: 'addCard',
    consumer: 'jordan',
    see: ['240 Pine Street', 'Set as preferred for new purchases'],
  },
  { route: 'lumoraCardAddNewCard', consumer: 'jordan', see: 'Add payment method' },
  {
    route: 'cardScan',
    consumer: 'jordan',
    params: { isCardProvision: true, data },
    see: ['Verify your payment method', '04/2031'],
  },
  {
    route: 'cardScanResult',
    consumer: 'jordan',
    params: { failed: true },
    see: 'Back to Lumora Card',
  },
  {
    route: 'addCard3DSWebView',
    consumer: 'jordan',
    via: async phone => {
      await openRoute(phone, 'addCard');
      await submitCard(phone, TEST_CARDS.challenged);
      // The text under see says nothing about the bank's page, so the bank's question is awaited
      // here.
      await bankPage(phone).getByText('Is it you?').waitFor();
    },
    see: 'Cancel verification',
  },
];
