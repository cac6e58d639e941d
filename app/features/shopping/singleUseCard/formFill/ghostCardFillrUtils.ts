import { centsToDollarsString } from '#/core/i18n/money';
import { FillrField } from './FillrField';
import type {
  CapturedValues,
  CheckoutItem,
  FillrPayload,
  ScrapedCart,
  ScrapedDetail,
  VirtualCard,
} from './types';

const CARD_FIELDS: string[] = [
  FillrField.CreditCardNumber,
  FillrField.CreditCardCCV,
  FillrField.CreditCardNameOnCard,
];

export const containsCreditCardFields = (fields: readonly string[]) =>
  fields.some(field => CARD_FIELDS.includes(field));

export const mapCreditCardToFillrPayload = (
  card: VirtualCard,
  nameOnCard: string,
): FillrPayload => {
  const [year, month] = card.expiry.split('-');
  return {
    [FillrField.CreditCardNumber]: card.cardNumber,
    [FillrField.CreditCardExpiry]: `${month}-${year}`,
    [FillrField.CreditCardExpiryMonth]: month,
    [FillrField.CreditCardExpiryYear]: year,
    [FillrField.CreditCardType]: card.cardType,
    [FillrField.CreditCardCCV]: card.cvc,
    [FillrField.CreditCardNameOnCard]: nameOnCard,
  };
};

export const buildScrapedDetailForApi = (
  cart: ScrapedCart | null,
  values?: CapturedValues | null,
): ScrapedDetail => ({
  cart,
  email: values?.[FillrField.EmailAddress] ?? null,
  shippingAddress: values
    ? {
        line1: values[FillrField.PostalAddressLine1] ?? null,
        area1: values[FillrField.PostalSuburb] ?? null,
        region: values[FillrField.PostalAdministrativeArea] ?? null,
        postcode: values[FillrField.PostalPostCode] ?? null,
        country: values[FillrField.PostalCountry] ?? null,
      }
    : null,
});

export const getCartPriceCents = (cart: ScrapedCart) => cart.total;

export const isCartEmpty = (cart?: ScrapedCart | null) => !cart || cart.products.length === 0;

export const isCartAmountPositive = (cart?: ScrapedCart | null) => !!cart && cart.total > 0;

export const buildCartItemsForApi = (
  cart: ScrapedCart | null | undefined,
  defaultCurrency: string,
): CheckoutItem[] =>
  cart?.products.map(({ name, quantity, url, imageUrl, itemPrice }) => ({
    name: name ? name.trim() : 'Unknown product',
    quantity,
    pageUrl: url,
    imageUrl,
    price: { amount: centsToDollarsString(itemPrice), currency: cart.currency || defaultCurrency },
  })) ?? [];
