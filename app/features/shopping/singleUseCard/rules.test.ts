import AsyncStorage from '@react-native-async-storage/async-storage';

import { setLocale } from '#/core/i18n/locale';
import type { Scenario } from '#/core/requests/kestro/call';
import { KnownError } from '#/core/requests/kestro/errors';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { cartOf, DEFAULT_ERROR, usd } from '#/test/singleUseCard';
import { getValidationErrorMessage, isValidPurchaseAmount } from './amountRules';
import { isEligibleForAdjust, isEligibleForCheckout } from './cartRules';
import { extractErrorMessage, getAnalyticsEventForError } from './errors';
import { buildCartItemsForApi } from './formFill/ghostCardFillrUtils';
import { getCopyForMerchant } from './getCopyForMerchant';
import { mapStoreToGhostCardMerchant } from './merchant';
import { shouldShowHelpOnMount } from './shouldShowHelpOnMount';

beforeAll(() => setLocale('en-US'));

const limit = { min: 15, max: 2000, currency: 'USD' };

test.each([
  [15.01, 3000, true, undefined],
  [1999.99, 1999.99, true, undefined],
  [15, 3000, false, 'Lumora purchases at Shop must be over $15.00'],
  [2000, 3000, false, 'Lumora purchases at Shop must be under $2,000.00.'],
  [20, 0, false, 'This amount exceeds your available balance.'],
  [20, 10, false, expect.stringContaining('Reduce your order amount')],
  [0, 0, false, expect.stringContaining('must be over')],
  [NaN, 0, false, undefined],
])('%d with %d to spend is valid: %s', (amount, spendable, isValid, message) => {
  const balance = { amount: spendable, currency: 'USD' };
  expect(isValidPurchaseAmount(amount, balance, limit)).toBe(isValid);
  expect(getValidationErrorMessage(amount, balance, limit, 'Shop')).toEqual(message);
});

test.each([
  [false, 'https://shop.test'],
  [true, 'https://shop.test/offer'],
])("a store opens with its offer's page: %s", (useOfferUrl, url) => {
  const store = { storeUrl: 'https://shop.test', offerUrl: 'https://shop.test/offer' };
  expect(mapStoreToGhostCardMerchant(store, useOfferUrl).url).toBe(url);
});

test.each([
  ['checkout_amount_too_high', 'Too high', 'Too high', 'Balance Exceeded Error'],
  ['checkout_amount_too_high', '', DEFAULT_ERROR, 'Balance Exceeded Error'],
  ['empty_cart_contents', 'Items…', expect.stringContaining('any products'), 'No Cart Error'],
  ['restricted_items', 'Gift card', expect.stringContaining('cart: "Gift card".'), undefined],
  ['restricted_items', '', DEFAULT_ERROR, undefined],
  ['adjusted_order_amount_too_high', 'Too high', DEFAULT_ERROR, undefined],
])('the refusal %s with the message "%s"', (errorCode, message, text, event) => {
  const error = new KnownError({} as Scenario, { errorCode, message });
  expect(extractErrorMessage(error)).toEqual(text);
  expect(getAnalyticsEventForError(error)).toBe(event);
});

test.each([
  ['9.50', '10', true, true],
  ['9.50', '10', false, false],
  ['10.00', '10', true, false],
  ['0', '10', true, false],
])('a card of %s, a suggestion of %s, switch %s: raise %s', (card, suggested, isOn, expected) => {
  expect(isEligibleForAdjust(usd(card), usd(suggested), isOn)).toBe(expected);
});

test.each([
  [cartOf(100), false, true],
  [cartOf(0), true, false],
  [{ ...cartOf(100), products: [] }, false, false],
  [{ ...cartOf(100), products: [] }, true, true],
  [null, true, false],
])('checkout with the cart %j, empty ones allowed: %s', (cart, isAllowed, expected) => {
  expect(isEligibleForCheckout(cart, { emptyCartCheckoutAllowed: isAllowed })).toBe(expected);
});

test.each([
  [' Lamp ', 'Lamp'],
  ['', 'Unknown product'],
])('the product "%s" is sent as "%s", priced in the default currency', (found, name) => {
  expect(buildCartItemsForApi(cartOf(5, found), 'NZD')).toMatchObject([
    { name, price: { amount: '0.05', currency: 'NZD' } },
  ]);
});

test.each([
  ['TARGET', 'Edit payment'],
  ['Target Outlet', 'just tap'],
  ['', 'just tap'],
])('the tip for "%s" says "%s", and no text is reported as missing', (name, words) => {
  const prefix = 'ghostCard.checkoutTip.description';
  expect(getCopyForMerchant(prefix, { name }, `${prefix}.default`)).toContain(words);
  expect(JSON.stringify(recordedCalls())).not.toContain('Missing Translation');
});

test('the help opens once for ordinary merchants, once more for a special one, and when storage fails', async () => {
  const shown = [];
  for (const name of ['Volt Corner', 'Hop Lab', 'Target', 'target']) {
    shown.push(await shouldShowHelpOnMount({ name }));
  }
  expect(shown).toEqual([true, false, true, false]);
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('Unreadable'));
  expect(await shouldShowHelpOnMount({ name: 'Hop Lab' })).toBe(true);
});
