import { openAmountChoice, openMethodChange, typeOnKeypad } from '../support/orderAmounts';
import type { Phone } from '../support/phone';
import type { Screen } from '../support/screenTable';

const choice = (orderId: number) => ({
  route: 'orderInstallmentPayment',
  via: (phone: Phone) => openAmountChoice(phone, orderId),
});

const keypad = (orderId: number, keys: string) => ({
  route: 'customPaymentBottomSheet',
  via: async (phone: Phone) => {
    await openAmountChoice(phone, orderId);
    await typeOnKeypad(phone, keys);
  },
});

const sheet = {
  route: 'customPaymentBottomSheet',
  via: async (phone: Phone) => {
    await openAmountChoice(phone, 3910);
    await phone.page.getByTestId('customPayment').click();
  },
};

const methods = (orderId: number) => ({
  route: 'orderChangePaymentMethod',
  via: (phone: Phone) => openMethodChange(phone, orderId),
});

const jordan = { consumer: 'jordan' };
const older = { consumer: 'jordan', phone: { flagSet: 'older' } } as const;
const french = { consumer: 'camille', phone: { small: true } };

export const screens: Screen[] = [
  {
    ...jordan,
    ...choice(3910),
    see: ['2 of 4 • Overdue', /^Inc\. \$\d.* late fee$/, 'Confirm amount $33.00'],
  },
  { ...older, ...choice(3910), see: ['2nd payment', /^Overdue inc\./, 'Confirm amount $33.00'] },
  { ...french, ...choice(6910), see: /^41,33\s€$/ },
  { ...jordan, ...keypad(3910, '12.5'), see: 'Confirm amount $12.50' },
  { ...older, ...sheet, see: ['Make a custom payment', 'Enter amount'] },
  { ...french, ...keypad(6910, '999'), see: /0,01\s€/ },
  {
    ...jordan,
    ...methods(3903),
    see: ['•••• 4242', 'This type of order only accepts debit cards.'],
  },
  { ...french, ...methods(6921), see: ['•••• 4242', 'Confirmer'] },
];
