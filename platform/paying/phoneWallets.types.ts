import type {
  ApplePayEncryptedData,
  SamsungPayCardData,
} from '#/features/inStore/lumoraCard/types';

type TokenizationArguments = [
  name: string,
  address1: string,
  address2: string,
  city: string,
  state: string,
  postalCode: string,
  country: string,
  phone: string,
  opaquePaymentCard: string,
  displayName: string,
  lastDigits: string,
  network: string,
  tokenServiceProvider: string,
];

/** The shell's `LumoraCardHelper` on Android. */
export interface LumoraCardHelperModule {
  /** The app that pays when the phone is held to a terminal, as "SamsungPay". */
  getDefaultNFCPaymentMethod(): Promise<string | null | undefined>;
  /** Where Google's wallet was never set up, it has the consumer do so first (`createWallet`). */
  getActiveWalletId(): Promise<string>;
  getStableHardwareId(): Promise<string>;
  /** Gives the new token's reference id. Fails with "User Cancelled" when the consumer backs out. */
  startTokenization(...card: TokenizationArguments): Promise<string>;
  /** False for a token that this phone lacks, for which Google's own call fails. */
  getTokenStatus(serviceProvider: string, referenceId: string): Promise<unknown>;
  viewToken(serviceProvider: string | undefined, referenceId: string | null): Promise<void>;
  showBuyWithGooglePay(): Promise<void>;
  showBuyWithSamsungPay(): Promise<void>;
}

export interface SamsungPayNativeModule {
  /** 2 is ready. A phone without that wallet answers 0. */
  getSamsungPayStatus(): Promise<number>;
  getWalletInfo(): Promise<SamsungPayCardData>;
  addCard(
    cardType: string,
    tokenServiceProvider: string,
    extraProvisionPayload: string,
  ): Promise<{ cardId: string } | null | undefined>;
  getCards(): Promise<{ cardId: string }[] | null>;
  startSimplePay(cardId: string | null): Promise<void>;
}

export type PassDevice = 'phone' | 'watch';

/** The shell's `LumoraCardHelper` on iOS. Both steps of adding fail with "User Cancelled" when the consumer backs out. */
export interface AppleWalletModule {
  /** Opens the wallet's own screens, which send "ApplePayCardData". */
  startAddingPass(cardholderName: string, primaryAccountSuffix: string | null): Promise<void>;
  /** Fails at once where the consumer has closed the wallet's screens since they sent "ApplePayCardData". */
  finishAddingPass(
    data: ApplePayEncryptedData,
    lastFour: string | null,
  ): Promise<{ referenceId: string; device: PassDevice }>;
  /** The first of these ids that the device holds. */
  findPass(referenceIds: string[], device: PassDevice): Promise<string | null>;
  presentPass(referenceId: string | null): Promise<void>;
  showDeactivatedPass(): Promise<void>;
}

export type ApplePayCardDataEvent = [nonce: string, signature: string, certificates: string[]];

export interface ApplePayCardDataEmitter {
  addListener(
    name: 'ApplePayCardData',
    listener: (event?: ApplePayCardDataEvent | null) => void,
  ): { remove(): void };
}
