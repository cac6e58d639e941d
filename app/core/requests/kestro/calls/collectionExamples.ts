const range = (count: number, first = 0) =>
  Array.from({ length: count }, (_, index) => first + index);

const productReferences = (ids: number[]) => ({
  data: ids.map(id => ({ type: 'products', id: `product-${id}` })),
});

const collection = (
  id: number,
  parent_id: string | null,
  source: string,
  children: number[],
  productIds: number[],
) => ({
  id: String(id),
  type: 'collection_v2',
  attributes: {
    name: `Collection ${id}`,
    slug: `collection-${id}`,
    parent_id,
    position: id,
    price_range: '$10 - $80',
    total_product_count: productIds.length,
    source,
    last_updated: null,
  },
  relationships: {
    children: {
      data: children.map(child => ({ type: 'collection_v2', id: String(child) })),
      meta: { included: true },
    },
    top_products: productReferences(productIds),
  },
});

/** Every third product is reduced. */
const product = (id: number) => {
  const price = 10 + id * 4;
  const isReduced = id % 3 === 0;
  return {
    id: `product-${id}`,
    type: 'products',
    attributes: {
      id: `product-${id}`,
      name: `Product ${id}`,
      link_to_merchant: `https://shop.example.com/products/${id}`,
      merchant_logo_url: '//images.example.com/logo.png',
      new_merchant_logo_url: '//images.example.com/new-logo.png',
      price: price.toFixed(2),
      price_formatted: `$${price.toFixed(2)}`,
      price_installment_formatted: `$${(price / 4).toFixed(2)}`,
      original_price: isReduced ? price * 2 : null,
      original_price_formatted: isReduced ? `$${(price * 2).toFixed(2)}` : null,
      in_stock: true,
      store_id: 20594,
      updated_at: '2022-11-15T08:00:57.000Z',
      main_image_url: `https://images.example.com/products/${id}.png`,
      merchant_name: 'Example Store',
      merchant_id: 1001,
      merchant_single_use_payment: false,
      affiliate_network: null,
    },
  };
};

/** Thirteen products, eight of them listed twice: the directory repeats what several collections hold. */
const includedProducts = [...range(13), ...range(8)].map(product);

export const exampleCollectionAnswer = {
  data: collection(1, null, 'curated', [2, 3], range(8)),
  included: [
    collection(2, '1', 'curated', [], range(15, 5)),
    collection(3, '1', 'curated', [], range(15, 20)),
    ...includedProducts,
  ],
};

export const exampleRecommendedAnswer = {
  data: [
    collection(1, null, 'curated', [2], range(8)),
    collection(4, null, 'personalized', [5], range(8, 5)),
  ],
  included: [
    collection(2, '1', 'curated', [], range(8)),
    collection(5, '4', 'personalized', [], range(8, 5)),
    ...includedProducts,
  ],
  meta: { total: 2 },
};
