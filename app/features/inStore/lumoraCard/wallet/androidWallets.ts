import { action } from '#/core/state/actions';
import { LumoraCardHelper, SamsungPayModule } from '#/platform/paying/phoneWallets';
import {
  ADD_LUMORA_CARD_TO_WALLET_CANCELLED,
  ADD_LUMORA_CARD_TO_WALLET_SUCCESS,
  getLumoraCardEncryptedGooglePayData,
  getLumoraCardEncryptedSamsungPayData,
} from '../actions';
import { IN_NO_WALLET } from '../constants';
import { GetDefaultNFCPaymentMethod, isSamsungPayReady } from '../getDefaultNFCPaymentMethod';
import {
  type GooglePayEncryptedData,
  NFCPaymentMethods,
  type SamsungPayEncryptedData,
} from '../types';
import type { PlatformWallets } from './types';

const { GooglePay, SamsungPay } = NFCPaymentMethods;

const goesToSamsungPay = async () => (await GetDefaultNFCPaymentMethod()) === SamsungPay;

const addToSamsungPay = async (data: SamsungPayEncryptedData) => {
  const { cardType, tokenServiceProvider, extraProvisionPayload } = data;
  const card = await SamsungPayModule.addCard(
    cardType,
    tokenServiceProvider,
    extraProvisionPayload,
  );
  if (!card) return action(ADD_LUMORA_CARD_TO_WALLET_CANCELLED);
  return action(ADD_LUMORA_CARD_TO_WALLET_SUCCESS, {
    isCardAddedToWatch: false,
    walletToken: { walletProvider: SamsungPay, referenceId: card.cardId },
  });
};

const addToGooglePay = async (data: GooglePayEncryptedData) => {
  const { userAddress, displayName, lastDigits, network, tokenServiceProvider } =
    data.pushTokenizeRequestData;
  const referenceId = await LumoraCardHelper.startTokenization(
    userAddress.name,
    userAddress.address1,
    userAddress.address2,
    userAddress.city,
    userAddress.state,
    userAddress.postalCode,
    userAddress.country,
    userAddress.phone,
    data.opaquePaymentCard,
    displayName,
    lastDigits,
    network,
    tokenServiceProvider,
  );
  return action(ADD_LUMORA_CARD_TO_WALLET_SUCCESS, {
    walletToken: { serviceProvider: tokenServiceProvider, walletProvider: GooglePay, referenceId },
  });
};

export const androidWallets: PlatformWallets = {
  async startAdding() {
    if (await goesToSamsungPay()) {
      const { deviceId, walletUserId } = await SamsungPayModule.getWalletInfo();
      return getLumoraCardEncryptedSamsungPayData({ deviceId, walletUserId });
    }
    const walletId = await LumoraCardHelper.getActiveWalletId();
    const stableHardwareId = await LumoraCardHelper.getStableHardwareId();
    return getLumoraCardEncryptedGooglePayData({ walletId, stableHardwareId });
  },

  finishAdding: async data =>
    (await goesToSamsungPay())
      ? addToSamsungPay(data as SamsungPayEncryptedData)
      : addToGooglePay(data as GooglePayEncryptedData),

  present: async ({ walletProvider, serviceProvider, referenceId }) =>
    walletProvider === SamsungPay
      ? SamsungPayModule.startSimplePay(referenceId).catch(() =>
          LumoraCardHelper.showBuyWithSamsungPay(),
        )
      : LumoraCardHelper.viewToken(serviceProvider, referenceId).catch(() =>
          LumoraCardHelper.showBuyWithGooglePay(),
        ),

  /** Samsung Pay comes first wherever it is ready, also where it isn't the default. */
  async find({ walletTokens }) {
    const tokens = walletTokens ?? [];
    if (await isSamsungPayReady()) {
      const cards = await SamsungPayModule.getCards();
      const held = tokens.find(token => cards?.some(({ cardId }) => cardId === token.referenceId));
      if (held) return { walletProvider: SamsungPay, referenceId: held.referenceId };
    }
    let failure: unknown;
    for (const { serviceProvider, referenceId } of tokens) {
      try {
        if (await LumoraCardHelper.getTokenStatus(serviceProvider, referenceId))
          return { walletProvider: GooglePay, referenceId, serviceProvider };
      } catch (error) {
        // It may be another phone's, and the next one this phone's.
        failure = error;
      }
    }
    if (failure) throw failure;
    return IN_NO_WALLET;
  },

  isOnWatch: async () => false,
};
