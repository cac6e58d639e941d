import { screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { showScreen } from '#/test/showScreen';
import type { MembershipInvoiceRecord } from '../types';
import { MembershipInvoice } from './MembershipInvoice';

beforeAll(() => setLocale('en-US'));

const INVOICE: MembershipInvoiceRecord = {
  invoiceId: '120001',
  status: 'paid',
  datePaid: '2024-02-01',
  dateDue: '2024-02-03',
  billingPeriodStartDate: '2024-02-01',
  billingPeriodEndDate: '2024-02-29',
  amountDueMoney: { amount: '9.99', currency: 'USD' },
  paymentMethod: { brand: 'VISA', truncatedNumber: '4242' },
  pdfUrl: 'https://billing.example/120001.pdf',
};

test.each<[Partial<MembershipInvoiceRecord>, string[], string[]]>([
  [{}, ['Paid Feb 1, 2024', 'Feb 1, 2024-Feb 29, 2024', '$9.99', '•••• 4242'], []],
  [{ status: 'unpaid', paymentMethod: null }, ['Due Feb 3, 2024'], ['Payments']],
  [{ status: 'refunded' }, ['Payments'], ['Status']],
  // A date that is missing is not today.
  [{ billingPeriodEndDate: undefined, amountDueMoney: null }, ['Feb 1, 2024-', '-'], []],
])('%j', (fields, shown, absent) => {
  showScreen(<MembershipInvoice invoice={{ ...INVOICE, ...fields }} />);
  shown.forEach(text => expect(screen.getByText(text)).toBeTruthy());
  absent.forEach(text => expect(screen.queryByText(text)).toBeNull());
});
