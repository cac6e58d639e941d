import { IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL } from '#/core/constants/payments';
import { getUniqueId } from '../device/deviceInfo.web';
import { readPhoneChoice } from '../device/phoneChoice.web';
import { recordCall } from '../measuring/calls.web';
import { captureException } from '../measuring/crashReporting.web';
import type {
  ApplePayCardDataEmitter,
  ApplePayCardDataEvent,
  AppleWalletModule,
  LumoraCardHelperModule,
  PassDevice,
  SamsungPayNativeModule,
} from './phoneWallets.types';
import type { WalletName } from './walletSheets.web';

const TOKENS_KEY = 'webShell:walletTokens';

interface HeldToken {
  wallet: WalletName;
  device: PassDevice;
  referenceId: string;
}

const heldTokens = (): HeldToken[] => JSON.parse(localStorage.getItem(TOKENS_KEY) ?? '[]');

/** The local back-end's seeded cards count as added to whichever phone the browser plays. */
const holds = (wallet: WalletName, referenceId: string | null, device: PassDevice = 'phone') =>
  (device === 'phone' && Boolean(referenceId?.startsWith('seeded-'))) ||
  heldTokens().some(
    held => held.wallet === wallet && held.device === device && held.referenceId === referenceId,
  );

const sheets = () => import('./walletSheets.web');

/** The local back-end "encrypts" a card as its new token's id, which ends in the card's last four digits. */
const add = async (wallet: WalletName, referenceId: string) => {
  const device = await (await sheets()).askToAddCard(wallet, referenceId.slice(-4));
  recordCall(wallet, 'addCard', device);
  if (device === 'cancelled') throw new Error(IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL);
  if (device === 'refused') throw new Error('The wallet refused the card');
  const tokens: HeldToken[] = [...heldTokens(), { wallet, device, referenceId }];
  localStorage.setItem(TOKENS_KEY, JSON.stringify(tokens));
  return { referenceId, device };
};

let isOpen = false;

/** As on a phone, it is done once the wallet is on its way, and a second tap opens no second one. */
const open = async (wallet: WalletName, lastFour?: string) => {
  if (isOpen) return;
  isOpen = true;
  recordCall(wallet, lastFour ? 'showCard' : 'showWallet');
  sheets()
    .then(({ showWallet }) => showWallet(wallet, lastFour))
    .catch(captureException)
    .finally(() => (isOpen = false));
};

const openOnCard = async (wallet: WalletName, referenceId: string | null) => {
  if (!holds(wallet, referenceId)) throw new Error('The wallet holds no such card');
  await open(wallet, referenceId?.slice(-4));
};

const hasSamsungPay = () => Boolean(readPhoneChoice().samsungPay);

export const LumoraCardHelper: LumoraCardHelperModule = {
  getDefaultNFCPaymentMethod: async () => (hasSamsungPay() ? 'SamsungPay' : 'GooglePay'),
  getActiveWalletId: async () => 'browser-wallet',
  getStableHardwareId: async () => getUniqueId(),
  startTokenization: async (...card) => (await add('Google Pay', card[8])).referenceId,
  getTokenStatus: async (_provider, referenceId) => holds('Google Pay', referenceId),
  viewToken: (_provider, referenceId) => openOnCard('Google Pay', referenceId),
  showBuyWithGooglePay: () => open('Google Pay'),
  showBuyWithSamsungPay: () => open('Samsung Pay'),
};

export const SamsungPayModule: SamsungPayNativeModule = {
  getSamsungPayStatus: async () => (hasSamsungPay() ? 2 : 0),
  getWalletInfo: async () => ({ deviceId: getUniqueId(), walletUserId: 'browser-wallet' }),
  addCard: async (_type, _provider, payload) => ({
    cardId: (await add('Samsung Pay', payload)).referenceId,
  }),
  getCards: async () =>
    heldTokens()
      .filter(({ wallet }) => wallet === 'Samsung Pay')
      .map(({ referenceId }) => ({ cardId: referenceId })),
  startSimplePay: cardId => openOnCard('Samsung Pay', cardId),
};

const listeners = new Set<(event: ApplePayCardDataEvent) => void>();

export const applePayCardDataEmitter: ApplePayCardDataEmitter = {
  addListener: (_name, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  },
};

export const AppleWallet: AppleWalletModule = {
  startAddingPass: async () =>
    listeners.forEach(listener => listener(['nonce', 'signature', ['leaf', 'intermediate']])),
  finishAddingPass: ({ encryptedPassData }) => add('Apple Wallet', encryptedPassData),
  findPass: async (referenceIds, device) =>
    referenceIds.find(referenceId => holds('Apple Wallet', referenceId, device)) ?? null,
  presentPass: referenceId =>
    open('Apple Wallet', holds('Apple Wallet', referenceId) ? referenceId?.slice(-4) : undefined),
  showDeactivatedPass: () => open('Apple Wallet'),
};
