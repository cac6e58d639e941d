import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const consumer = 'ontime';
const merchant = { id: 20_012, name: 'Volt Corner', shopDirectoryMerchantId: '100012' };
const tokens = { token: 'a', singleUseCardToken: 'b', ppaConfirmToken: 'c' };
const amount = { amount: '134.95', currency: 'USD' };
const speaker = { name: 'Speaker', quantity: 1, itemPrice: 9000, lineTotal: 9000 };
const cart = {
  total: 9000,
  currency: 'USD',
  products: [{ ...speaker, url: null, imageUrl: null }],
};
const amountParams = {
  merchant,
  merchantLimit: { min: 15, max: 1000, currency: 'USD' },
  lastSeenCart: cart,
  scrapedDetail: { cart, email: null, shippingAddress: null },
};
const INCLUDED = "We've included shipping and tax in this amount";

export const screens: Screen[] = [
  {
    route: 'ghostCardPurchaseAmountScreen',
    consumer,
    params: amountParams,
    see: [INCLUDED, 'Taylor Quinn'],
  },
  {
    route: 'portalRedirectWebView',
    consumer,
    via: async phone => {
      await openRoute(phone, 'ghostCardPurchaseAmountScreen', amountParams);
      await phone.page.getByTestId('purchaseAmount').waitFor();
      await phone.page.getByRole('button', { name: 'Continue' }).click();
      await phone.page.frameLocator('iframe[name="web-view"]').getByText('Hi Taylor').waitFor();
    },
    // The portal's words stand in its frame.
    see: [],
  },
  {
    route: 'ghostCardConfirmCheckout',
    consumer,
    params: { merchant, tokens, requestedAmount: amount },
    see: 'Try again',
  },
  {
    route: 'ghostCardCancelScreen',
    consumer,
    params: { merchant, tokens },
    see: 'Cancel Single-Use Payment',
  },
  {
    route: 'ghostCardInsufficientAmount',
    consumer,
    params: { merchant, tokens, updateVirtualCardAmount: amount },
    see: ['Volt Corner was unable to charge you', '$134.95'],
  },
];
