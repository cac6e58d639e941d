/*
 * Pins the exact labels and amounts that the payment sheet shows for each kind of purpose. Every
 * case expects the same amount on the single item and on the total.
 */
import { setLocale } from '#/core/i18n/locale';
import { getPaymentDetails } from './paymentRequest';
import type { SheetPurpose } from './types';

beforeAll(() => setLocale('en-US'));

const usd = (amount: number) => ({ amount, currency: 'USD' });
/**
 * Months count from zero in the Date constructor, so these are 9 and 23 March 2027. The first one
 * therefore reads 03/09/27 in the US and 09/03/27 in the GB case.
 */
const owing = [
  { originalAmount: usd(25), dueDate: new Date(2027, 2, 9) },
  { originalAmount: usd(26), dueDate: new Date(2027, 2, 23) },
];
const AUTHORISATION = 'AUTHORIZATION FOR 4 PAYMENTS.';

// The second case carries a floating-point remainder that must vanish: 30.000000000000004 becomes
// "30". In the third, the summary's 15.25 owed wins over the plain amount of 40. The last four fit
// neither the single-amount nor the instalment form, so they fall back to an authorisation of
// 0.00.
test.each<[SheetPurpose, string, item: string, total: string, value: string]>([
  [{ paymentType: 'ORDER', paymentSchedules: usd(12.5) }, 'US', 'PAY LUMORA', 'LUMORA', '12.5'],
  [
    { paymentType: 'ORDER', paymentSchedules: usd(30.000000000000004) },
    'US',
    'PAY LUMORA',
    'LUMORA',
    '30',
  ],
  [
    { paymentType: 'ORDER', paymentSchedules: { ...usd(40), summary: { owed: usd(15.25) } } },
    'US',
    'PAY LUMORA',
    'LUMORA',
    '15.25',
  ],
  [
    { paymentType: 'ORDER_PAYMENT_CHANGE', paymentSchedules: owing },
    'US',
    '2x PAYMENTS OF',
    'LUMORA (NEXT PAYMENT ON 03/09/27)',
    '25',
  ],
  [
    { paymentType: 'ORDER_PAYMENT_CHANGE', paymentSchedules: owing },
    'GB',
    '2x PAYMENTS OF',
    'LUMORA (NEXT PAYMENT ON 09/03/27)',
    '25',
  ],
  [
    { paymentType: 'ORDER_PAYMENT_CHANGE', paymentSchedules: [] },
    'US',
    AUTHORISATION,
    'LUMORA',
    '0.00',
  ],
  [{ paymentType: 'ORDER', paymentSchedules: owing }, 'US', AUTHORISATION, 'LUMORA', '0.00'],
  [{ paymentType: 'AGREEMENT_PAYMENT_CHANGE' }, 'US', AUTHORISATION, 'LUMORA', '0.00'],
  [{}, 'US', AUTHORISATION, 'LUMORA', '0.00'],
])('the sheet for %j in %s', (purpose, countryCode, item, total, value) => {
  const amount = { currency: 'USD', value };
  expect(getPaymentDetails(purpose, { countryCode, currencyCode: 'USD' })).toEqual({
    id: 'lumora',
    displayItems: [{ label: item, amount }],
    total: { label: total, amount },
  });
});
