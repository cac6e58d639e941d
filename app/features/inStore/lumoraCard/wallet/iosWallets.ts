import { action } from '#/core/state/actions';
import { AppleWallet } from '#/platform/paying/phoneWallets';
import type { PassDevice } from '#/platform/paying/phoneWallets.types';
import { ADD_LUMORA_CARD_TO_WALLET_SUCCESS } from '../actions';
import { IN_NO_WALLET } from '../constants';
import { type ApplePayEncryptedData, type LumoraCardRecord, NFCPaymentMethods } from '../types';
import type { PlatformWallets } from './types';

const walletProvider = NFCPaymentMethods.ApplePay;

const findOn = (device: PassDevice, { walletTokens }: LumoraCardRecord) =>
  AppleWallet.findPass(walletTokens?.map(({ referenceId }) => referenceId) ?? [], device);

export const iosWallets: PlatformWallets = {
  /** The wallet goes on by an event. */
  async startAdding({ cardholderName, primaryAccountSuffix }) {
    await AppleWallet.startAddingPass(cardholderName, primaryAccountSuffix);
    return undefined;
  },

  async finishAdding(data, lastFour) {
    const { referenceId, device } = await AppleWallet.finishAddingPass(
      data as ApplePayEncryptedData,
      lastFour,
    );
    return action(ADD_LUMORA_CARD_TO_WALLET_SUCCESS, {
      walletToken: { walletProvider, referenceId },
      isCardAddedToWatch: device === 'watch',
    });
  },

  present: async ({ referenceId }) => AppleWallet.presentPass(referenceId),

  async find(card) {
    const referenceId = await findOn('phone', card);
    return referenceId ? { walletProvider, referenceId } : IN_NO_WALLET;
  },

  isOnWatch: async card => Boolean(await findOn('watch', card)),
};
