import { showAlert } from '../system/alert.web';
import type { ScannedCard, ScanResult } from './cardScanner.types';

export type { ScannedCard, ScanResult } from './cardScanner.types';

/** The test cards that the local back-end wants to see scanned, and the seeded consumers' own. */
const NUMBERS = ['4000000000000010', '4000000000000044', '4242424242424242'];

const toCard = (number: string): ScannedCard => ({
  number,
  isCardValid: true,
  expiryMonth: 12,
  expiryYear: new Date().getFullYear() + 3,
});

export const isCardScanSupported = async (): Promise<boolean> => true;

/** No browser reads cards: a dialog asks which one is held up. */
export const scanCard = () =>
  new Promise<ScanResult>(resolve => {
    showAlert('Card scanner', 'Which card is in front of the camera?', [
      ...NUMBERS.map(number => ({
        text: `Visa •••• ${number.slice(-4)}`,
        onPress: () => resolve({ action: 'scanned', payload: toCard(number) }),
      })),
      { text: 'Close', style: 'cancel', onPress: () => resolve({ action: 'canceled' }) },
    ]);
  });
