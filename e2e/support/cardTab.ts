import type { Phone } from './phone';
import { waitForRoute } from './routes';

/** From the tabs, for who has the card in the wallet. Waits until the stores have loaded. */
export const openCardTab = async (phone: Phone) => {
  await phone.page.getByTestId('walletTab').click();
  await phone.page.getByTestId('inStoreMapBtn').waitFor();
  await phone.settle();
};

/** Waits until the screens over the tab have gone. */
export const waitForCardTab = async (phone: Phone) => {
  await waitForRoute(phone, 'lumoraCardInStore');
  await phone.settle();
};
