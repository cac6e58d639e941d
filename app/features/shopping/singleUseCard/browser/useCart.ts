import { useRef, useState } from 'react';

import { getGhostCardFillrDebugModeEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { buildScrapedDetailForApi, isCartEmpty } from '../formFill/ghostCardFillrUtils';
import type { CapturedValues, ScrapedCart } from '../formFill/types';
import type { GhostCardBrowserParams } from '../types';
import { debugAlert } from './debugAlert';
import type { CardLogger } from './types';
import { useCartAnalysis } from './useCartAnalysis';

/** Keeps what the page last showed of the cart, and what was typed into it. */
export const useCart = (params: GhostCardBrowserParams, logEvent: CardLogger) => {
  const { virtualCard, virtualCardAmount, orderPlaced } = params;
  const isDebugging = useAppSelector(getGhostCardFillrDebugModeEnabled);
  const { analyze, suggestedCardAmount } = useCartAnalysis(params, logEvent);
  const [lastSeenCart, setLastSeenCart] = useState<ScrapedCart | null>(null);
  // Several reports may come before the next drawing.
  const latestCart = useRef(lastSeenCart);
  const values = useRef<CapturedValues>(null);

  const onCartDetected = (found: ScrapedCart) => {
    if (isDebugging) debugAlert(`Cart Detected:\n\n${JSON.stringify(found)}`);
    // The mark outlives a cancelled card, whose successor needs the cart as it is.
    if (orderPlaced && virtualCard) return;
    const before = latestCart.current;
    // A payment page often shows the total alone.
    const cart = isCartEmpty(found) && before ? { ...found, products: before.products } : found;
    latestCart.current = cart;
    setLastSeenCart(cart);
    if (!virtualCard || !virtualCardAmount) return;
    if (cart.total / 100 > Number(virtualCardAmount.amount)) logEvent('Cart Exceeds Amount Error');
    if (before?.total !== cart.total) {
      void analyze(cart, buildScrapedDetailForApi(cart, values.current));
    }
  };

  return {
    lastSeenCart,
    suggestedCardAmount,
    getScrapedDetail: () => buildScrapedDetailForApi(lastSeenCart, values.current),
    onCartDetected,
    onValuesCaptured: (captured: CapturedValues) => {
      values.current = captured;
    },
  };
};
