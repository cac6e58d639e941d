/** The phone wallets that can hold the card. */
export enum NFCPaymentMethods {
  None = 'None',
  GooglePay = 'GooglePay',
  SamsungPay = 'SamsungPay',
  ApplePay = 'ApplePay',
}

/** Under what the card sits in a phone wallet. */
export interface WalletToken {
  walletProvider: NFCPaymentMethods;
  referenceId: string | null;
  serviceProvider?: string;
}

/** A member's card pays anywhere, every other in the partner stores. */
export enum LMCardType {
  IN_STORE = 'IN_STORE',
  ANYWHERE = 'ANYWHERE',
}

export interface LumoraCardRecord {
  token: string;
  lastFour: string;
  cardType: LMCardType;
  /** Every token that was issued for the card, on whichever phone. */
  walletTokens?: { referenceId: string; serviceProvider: string }[] | null;
}

export interface CardError {
  /** The back-end's code. */
  key?: string | number;
  message: string;
}

export interface LumoraCardState {
  token: string | null;
  lumoraCardNotFound: boolean;
  pinSet: boolean;
  /** Opens the issuer's PIN page, once. */
  pinToken: string | null;
  lastFour: string | null;
  isLumoraCardAddedToWatch: boolean;
  isLumoraCardAddedToWallet: boolean;
  isLumoraCardTabLoaded: boolean;
  /** A developer's switch: act as if the card were in the wallet. */
  isFakeLumoraCardAdded: boolean;
  showInStoreToolTip: boolean;
  skipTutorial: boolean;
  error: CardError | null;
  walletTokens: LumoraCardRecord['walletTokens'];
  walletToken: WalletToken;
  cardType: LMCardType | null;
  showRenewToast: boolean;
  fromRegistration: boolean;
  /** The last fetch succeeded. */
  hasAttemptedFetch: boolean;
}

/** With "CARD_SCAN" it describes the payment card to scan. Any result but that and "OK" declines. */
export interface ProvisionScanAnswer {
  provisionResult: string;
  lastFour?: string;
  cardBrand?: string;
  expiryMonth?: string | number;
  expiryYear?: string | number;
}

/** What each wallet tells the back-end, so that it can encrypt the card for that wallet. */
export interface ApplePayCardData {
  nonce: string;
  'nonce-signature': string;
  certificates: string[];
}

export interface GooglePayCardData {
  walletId: string;
  stableHardwareId: string;
}

export interface SamsungPayCardData {
  deviceId: string;
  walletUserId: string;
}

/** The card, encrypted for each wallet. */
export interface ApplePayEncryptedData {
  encryptedPassData: string;
  activationData: string;
  ephemeralPublicKey: string;
}

export interface GooglePayEncryptedData {
  opaquePaymentCard: string;
  pushTokenizeRequestData: {
    userAddress: Record<
      'name' | 'address1' | 'address2' | 'city' | 'state' | 'postalCode' | 'country' | 'phone',
      string
    >;
    network: string;
    tokenServiceProvider: string;
    displayName: string;
    lastDigits: string;
  };
}

export interface SamsungPayEncryptedData {
  cardType: string;
  tokenServiceProvider: string;
  extraProvisionPayload: string;
}

export type EncryptedPlatformData =
  | ApplePayEncryptedData
  | GooglePayEncryptedData
  | SamsungPayEncryptedData;
