/*
 * Answers simple questions about a scraped cart, and converts its products into the items that the
 * API takes.
 */
import { centsToDollarsString } from '../../i18n/money';
import type { CheckoutItem, ScrapedCart } from './types';

export const getCartPriceCents = (cart: ScrapedCart) => cart.total;

/**
 * A missing cart counts as empty.
 */
export const isCartEmpty = (cart?: ScrapedCart | null) => !cart || cart.products.length === 0;

export const isCartAmountPositive = (cart?: ScrapedCart | null) => !!cart && cart.total > 0;

/**
 * A null or empty name becomes 'Unknown product'. The cart's own currency wins over the default
 * for all items, and a missing cart gives an empty list.
 */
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
