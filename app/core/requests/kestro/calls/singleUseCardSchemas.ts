import {
  array,
  assign,
  boolean,
  nullable,
  number,
  optional,
  refine,
  size,
  string,
  type,
} from 'superstruct';
import type { Infer } from 'superstruct';

const isUrl = (text: string) => {
  try {
    return Boolean(new URL(text));
  } catch {
    return false;
  }
};

export const urlText = refine(string(), 'url', isUrl);
const nullableText = nullable(string());
const nullableUrl = nullable(urlText);

/** Identify an open checkout and its card. */
export const tokensSchema = type({
  token: string(),
  /** The checkout portal hands it over when it redirects to the confirm address. */
  ppaConfirmToken: string(),
  singleUseCardToken: string(),
});

/** A decimal text and its currency. */
export const amountSchema = type({ amount: string(), currency: string() });
const currencyAmountSchema = type({ amount: string(), currency: size(string(), 3) });

const itemSchema = type({
  name: string(),
  sku: optional(string()),
  quantity: number(),
  pageUrl: nullableUrl,
  imageUrl: nullableUrl,
  price: currencyAmountSchema,
  categories: optional(array(array(string()))),
});

const billingSchema = type({
  name: string(),
  line1: string(),
  area1: string(),
  region: string(),
  postcode: string(),
  countryCode: string(),
  phoneNumber: string(),
});

/** What was read from the merchant's checkout page. Its cart counts in whole cents. */
const scrapedDetailSchema = type({
  cart: nullable(
    type({
      total: number(),
      currency: nullableText,
      products: array(
        type({
          name: nullableText,
          quantity: number(),
          lineTotal: number(),
          itemPrice: number(),
          url: nullableUrl,
          imageUrl: nullableUrl,
        }),
      ),
    }),
  ),
  email: nullableText,
  shippingAddress: nullable(
    type({
      line1: nullableText,
      area1: nullableText,
      region: nullableText,
      postcode: nullableText,
      country: nullableText,
    }),
  ),
});

export const createAndAnalyzeSchema = type({
  shopDirectoryMerchantId: string(),
  shopDirectoryId: string(),
  amount: amountSchema,
  scrapedDetail: optional(scrapedDetailSchema),
  /** The e-mail is empty when the consumer has none. */
  consumer: type({
    phoneNumber: string(),
    givenNames: string(),
    surname: string(),
    email: string(),
  }),
  billing: billingSchema,
  shipping: optional(billingSchema),
  items: array(itemSchema),
  discounts: optional(array(type({ displayName: string(), amount: currencyAmountSchema }))),
  /** Where the portal sends the browser after approval or cancellation. */
  merchant: type({ redirectConfirmUrl: urlText, redirectCancelUrl: urlText }),
  taxAmount: optional(currencyAmountSchema),
  shippingAmount: optional(currencyAmountSchema),
});

export const createSchema = assign(
  createAndAnalyzeSchema,
  type({
    userInput: type({ usingSuggestedAmount: boolean(), usingUserOverrideAmount: boolean() }),
  }),
);

export const virtualCardSchema = type({
  cardType: string(),
  cardNumber: string(),
  cvc: string(),
  /** Year and month: "2030-04". */
  expiry: string(),
});
export type VirtualCard = Infer<typeof virtualCardSchema>;
