import { readPhoneChoice } from '../device/phoneChoice.web';
import { button, element, presentSheet } from '../system/systemSheet.web';
import type { PassDevice } from './phoneWallets.types';

export type WalletName = 'Google Pay' | 'Samsung Pay' | 'Apple Wallet';

const STYLES = `
.wallet figure { display: flex; flex-direction: column; justify-content: space-between; box-sizing: border-box;
  width: min(100%, 300px); aspect-ratio: 343 / 200; margin: 12px auto 0; padding: 18px 20px; border-radius: 16px;
  background: radial-gradient(circle at 92% 8%, #E6EEFF 0 26%, transparent 26.3%), linear-gradient(135deg, #BFD7FF, #8FB6FA);
  box-shadow: 0 8px 24px rgba(21, 24, 31, 0.18); font-size: 17px; font-weight: 600; }
.wallet figure strong { font-size: 24px; }
.wallet aside { margin: 20px 12px; text-align: center; color: #575D69; }`;

const cardFace = (lastFour: string) => [
  element('style', STYLES),
  element(
    'figure',
    element('strong', readPhoneChoice().brand),
    element('span', `•••• ${lastFour}`),
  ),
];

/** Stands for the wallet's own screens, which ask before they take a card. */
export const askToAddCard = (wallet: WalletName, lastFour: string) =>
  presentSheet<PassDevice | 'refused'>(wallet, end => [
    ...cardFace(lastFour),
    element('aside', `Add this card to ${wallet} to pay in stores.`),
    button('Add card', () => end('phone')),
    ...(wallet === 'Apple Wallet' ? [button('Add to Apple Watch', () => end('watch'))] : []),
    button('Make the wallet refuse it', () => end('refused')),
  ]);

/** The wallet, open on the card or on none. From the card the phone goes to the store's till. */
export const showWallet = async (wallet: WalletName, lastFour?: string) => {
  const outcome = await presentSheet<'tapped'>(wallet, end =>
    lastFour
      ? [
          ...cardFace(lastFour),
          element('aside', 'Ready to pay.'),
          button('Hold near the reader', () => end('tapped')),
        ]
      : [element('style', STYLES), element('aside', 'There is no card to pay with.')],
  );
  if (outcome === 'tapped') await (await import('./till.web')).presentTill();
};
