/*
 * Checks the two instalment sheets as they read on screen, and the height worked out for one of
 * them. The schedules are built from fixture events, and the bottom sheet package is replaced by
 * plain views so that the content renders without it.
 */
import { screen } from '@testing-library/react-native';

import { getLineHeightForFont } from '#/core/styles/tachyons';
import { aSchedule, dollars } from '#/test/orderFixtures';
import { startApp } from '#/test/startApp';
import type { PaymentScheduleEventAnswer } from '../../answers';
import { historyOf } from '../history';
import { getSheetHeight } from './getSheetHeight';
import { PBIPaymentScheduleDetails } from './PBIPaymentScheduleDetails';
import { PCLPaymentScheduleDetails } from './PCLPaymentScheduleDetails';

// Jest hoists this call above the imports, so the factory has to fetch View itself and can't use
// an imported one.
jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  const views = { BottomSheet: View, BottomSheetView: View, BottomSheetScrollView: View };
  return { useSheetPackage: () => views };
});

const CARD = { brand: 'MASTERCARD', truncatedNumber: '0008' };

/**
 * The day must be a single digit, as the date is built with a zero before it.
 */
const event = (
  type: string,
  amount: number,
  day: number,
  paymentMethod: PaymentScheduleEventAnswer['paymentMethod'] = CARD,
) => ({ type, amount: dollars(amount), created: `2026-03-0${day}T10:00:00Z`, paymentMethod });

/**
 * getByText throws on no match and on several, so each text has to appear exactly once.
 */
const expectTexts = (...texts: string[]) => {
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
};

test('an instalment and its late fee in one charge are two rows, the fee without a method', async () => {
  const app = await startApp('jordan');
  const events = [event('CARD_INSTALMENT_PAYMENT', 25, 2), event('CARD_LATE_FEE_PAYMENT', 8, 2)];
  const schedule = aSchedule({ paid: 33, owed: 0, events });
  await app.show(<PBIPaymentScheduleDetails schedule={schedule} />);

  expectTexts('Paid', '$25.00', '•••• 0008', '$8.00', 'Late fee applied', 'Payment 2 of 4');
  // Two distinct keys show that React can tell the two rows apart, though they have the same time
  // and card.
  expect(new Set(historyOf(schedule).map(({ key }) => key)).size).toBe(2);
});

// Taking the empty height away leaves only what was added: one f5 line for the second status line,
// and 400 for 30 events, half of the 800 window.
test('the sheet grows with its status and its events, the events to half the window', () => {
  const empty = getSheetHeight('Paid', 0, 800);
  expect(getSheetHeight('Overdue\nwith a fee', 0, 800) - empty).toBe(getLineHeightForFont('f5'));
  expect(getSheetHeight('Paid', 2, 800)).toBeGreaterThan(getSheetHeight('Paid', 1, 800));
  expect(getSheetHeight('Paid', 30, 800) - empty).toBe(400);
});

test('a monthly instalment sums its payments and refunds under the first of each', async () => {
  const app = await startApp('jordan');
  const events = [
    event('CARD_INSTALMENT_PAYMENT', 10, 2, { name: 'Apple Pay' }),
    event('CARD_INSTALMENT_PAYMENT', 15, 3),
    event('INSTALMENT_REFUND', 5, 4),
  ];
  const schedule = aSchedule({ paid: 25, refundedInstallment: 5, events });
  await app.show(<PCLPaymentScheduleDetails schedule={schedule} />);

  expectTexts('Total paid: Mon, Mar 02', '$25.00', 'Apple Pay');
  expectTexts('Total refunded: Wed, Mar 04', '+$5.00', '•••• 0008', 'Paid interest non-refundable');
  // No Visa label means that both totals found the method of an event and neither used the
  // fallback card.
  expect(screen.queryByLabelText('Visa')).toBeNull();
});

// The down payment shifts the numbering by one: instalment 5 of 13 becomes payment 4 of 12, while
// without it the plan counts all 13.
test.each([
  [1, true, 'Down payment'],
  [5, true, 'Payment 4 of 12'],
  [1, false, 'Payment 1 of 13'],
])('instalment %i of 13, down payment %s: %s', async (installmentOrder, hasDownPayment, place) => {
  const app = await startApp('jordan');
  const schedule = aSchedule({ installmentOrder, installmentsCount: 13, paid: 10 });
  await app.show(<PCLPaymentScheduleDetails schedule={schedule} hasDownPayment={hasDownPayment} />);

  expectTexts('Partial payment', place);
  expect(screen.queryByText(/refund/)).toBeNull();
});
