import { fireEvent, screen } from '@testing-library/react-native';

import { findStore } from '#/backend/shop/stores';
import { type Checkout, issueCard, openCheckout } from '#/backend/state/shopping/checkouts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { GhostCardMerchant } from '#/features/shopping/singleUseCard/merchant';
import type {
  GhostCardBrowserParams,
  GhostCardResult,
} from '#/features/shopping/singleUseCard/types';
import { recordedCalls } from '#/platform/measuring/calls.web';
import type { Fault } from './fakeBackEnd';
import type { RunningApp } from './startApp';

export const merchant: GhostCardMerchant = {
  id: 20_012,
  name: 'Volt Corner',
  logo: '',
  shopDirectoryMerchantId: '100012',
  url: 'https://volt-corner.example/',
};

export const usd = (amount: string) => ({ amount, currency: 'USD' });

export const DEFAULT_ERROR = 'Something went wrong. Please try again.';

export const cartOf = (total: number, name = 'Speaker') => ({
  total,
  currency: null,
  products: [{ name, quantity: 1, itemPrice: total, lineTotal: total, url: null, imageUrl: null }],
});

export const tokensOf = ({ token, singleUseCardToken, ppaConfirmToken }: Checkout) => ({
  token,
  singleUseCardToken,
  ppaConfirmToken,
});

/** As the back-end holds it after the create call. */
export const newCheckout = ({ consumer }: RunningApp, amount = 10_000) =>
  openCheckout(consumer, { amount, store: findStore(20_012)!, confirmUrl: '', cancelUrl: '' });

export const openBrowser = (params: GhostCardResult = {}) =>
  NavigationService.navigate('ghostCardBrowser', { merchant, ...params });

/** A browser that holds a live card of 100.00. */
export const openBrowserWithCard = (app: RunningApp, params: GhostCardResult = {}) => {
  const checkout = newCheckout(app);
  const tokens = tokensOf(checkout);
  const virtualCard = issueCard(checkout);
  openBrowser({ tokens, virtualCard, virtualCardAmount: usd('100.00'), ...params });
  return { checkout, tokens, virtualCard };
};

export const browserParams = () =>
  NavigationService.openRoutes().find(({ name }) => name === 'ghostCardBrowser')
    ?.params as GhostCardBrowserParams;

export const doubleTap = async (app: RunningApp, text: string) => {
  const button = screen.getByText(text);
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
};

/** A lost answer to a new amount is asked for once more. */
export const waitOutAdjust = async (app: RunningApp, fault: Fault) => {
  await app.waitOut();
  await app.waitOut();
  const sent = app.backEnd.callsOf('single_use_cards/adjust');
  expect(sent).toHaveLength(fault === 'expired token' ? 1 : 2);
};

/** Those of the card, without their common beginning. */
export const cardEvents = () =>
  recordedCalls().flatMap(
    ({ details: [name] }) => /^Single Use Card - (.*)/.exec(String(name))?.[1] ?? [],
  );
