import { button, element, presentSheet } from '../system/systemSheet.web';
import type { ApplePayPaymentDetails, ApplePayPaymentItem } from './applePayHelper.types';

export interface WalletCard {
  network: string;
  type: 'debit' | 'credit' | 'prepaid';
  lastFour: string;
}

/** The app refuses the last, and for a monthly plan the second too. */
const CARDS: WalletCard[] = [
  { network: 'Visa', type: 'debit', lastFour: '4021' },
  { network: 'Mastercard', type: 'credit', lastFour: '7730' },
  { network: 'Visa', type: 'prepaid', lastFour: '1188' },
];

const line = ({ label, amount: { currency, value } }: ApplePayPaymentItem) => {
  const money = new Intl.NumberFormat(navigator.language, { style: 'currency', currency });
  return element('p', element('span', label), element('b', money.format(Number(value))));
};

/** Stands for the sheet that iOS slides over the app. Gives the card that was confirmed. */
export const presentPaymentSheet = ({ displayItems, total }: ApplePayPaymentDetails) =>
  presentSheet<WalletCard | 'failed'>('Apple Pay', end => {
    let chosen = CARDS[0];

    const choice = (card: WalletCard) => {
      const input = Object.assign(element('input'), { type: 'radio', name: 'card' });
      input.checked = card === chosen;
      input.onchange = () => (chosen = card);
      const name = `${card.network} ${card.type} •••• ${card.lastFour}`;
      return element('label', element('i'), element('span', name), input);
    };

    return [
      element('section', ...CARDS.map(choice)),
      element('section', ...[...displayItems, total].map(line)),
      button('Confirm with side button', () => end(chosen)),
      button('Make this payment fail', () => end('failed')),
    ];
  });
