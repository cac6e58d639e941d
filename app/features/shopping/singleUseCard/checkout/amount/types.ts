import type { ScrapedCart, ScrapedDetail } from '../../formFill/types';
import type { GhostCardMerchant } from '../../merchant';
import type { MerchantLimit, SingleUseCardTokens } from '../../types';

export interface PurchaseAmountParams {
  merchant: GhostCardMerchant;
  merchantLimit: MerchantLimit;
  lastSeenCart: ScrapedCart | null;
  scrapedDetail: ScrapedDetail;
  /** With it the sheet changes that card's amount; without it, it creates a card. */
  existingCheckout?: SingleUseCardTokens;
}
