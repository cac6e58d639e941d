import type { MoneyText } from '#/core/i18n/money';
import type { VirtualCard } from './formFill/types';
import type { GhostCardMerchant } from './merchant';

/** Both limits are exclusive. */
export interface MerchantLimit {
  min: number;
  max: number;
  currency: string;
}

/** Name one card in the confirm, adjust and cancel calls. */
export interface SingleUseCardTokens {
  token: string;
  /** From the portal's confirm redirect. */
  ppaConfirmToken: string;
  singleUseCardToken: string;
}

/** What the screens above the browser hand back to it. It holds the card: never log or store it. */
export interface GhostCardResult {
  tokens?: SingleUseCardTokens;
  /** Null after a cancel. */
  virtualCard?: VirtualCard | null;
  virtualCardAmount?: MoneyText;
  /** What the merchant tried to charge, while the card is below it. */
  updateVirtualCardAmount?: MoneyText;
  customSuccessMessageI18nId?: string;
  customSuccessMessageParams?: Record<string, unknown>;
  orderPlaced?: boolean;
}

export interface GhostCardBrowserParams extends GhostCardResult {
  merchant: GhostCardMerchant;
  sessionId?: string;
}
