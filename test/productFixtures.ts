import type { ProductItem } from '#/features/shopping/products/types';
import { recordedCalls } from '#/platform/measuring/calls.web';

export const productItem = (
  id: string,
  attributes: Partial<ProductItem['attributes']> = {},
): ProductItem => ({
  id,
  type: 'products',
  attributes: {
    name: 'Linen shirt',
    main_image_url: 'https://pictures.test/shirt.png',
    merchant_id: 7,
    merchant_name: 'Tarrow',
    new_merchant_logo_url: 'https://pictures.test/logo.png',
    store_name: 'Tarrow Online',
    store_id: 123,
    link_to_merchant: 'https://tarrow.test/shirt',
    price: '75.0',
    price_formatted: '$75.00',
    original_price_formatted: null,
    in_stock: true,
    updated_at: '2026-01-01T00:00:00Z',
    ...attributes,
  },
});

/** The properties of each product-analytics event of this name. */
export const eventsNamed = (name: string) =>
  recordedCalls('productAnalytics')
    .filter(({ details }) => details[0] === name)
    .map(({ details }) => details[1]);
