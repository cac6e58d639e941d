const noReferences = { data: [], links: { related: '' }, meta: { included: false } };

const attributes = (name: string, parent_id: number | null, position: number) => ({
  name,
  slug: name.toLowerCase().replaceAll(' ', '-'),
  parent_id,
  meta_title: '',
  meta_description: null,
  page_title: null,
  page_description: '',
  highlighted: false,
  position,
  banner_image_url: null,
  is_collection: false,
  sponsored: false,
});

const exampleChild = (name: string, index: number) => {
  const id = String(300 + index);
  const base = `https://stores.example.com/api/v1/categories/${id}`;
  const storesUrl = `${base}/stores?locale=en-US`;
  return {
    id,
    type: 'categories',
    attributes: attributes(name, 7, 20 + index),
    relationships: {
      stores: { links: { related: storesUrl } },
      top_stores: { links: { related: storesUrl } },
      featured_stores: { links: { related: `${storesUrl}&featured=true` } },
      top_products: { links: { related: `${base}/products?locale=en-US` } },
      top_store_categories: { meta: { included: false } },
      children: { meta: { included: false } },
    },
    links: { self: `https://www.example.com/categories/${id}` },
  };
};

export const exampleCategoryAnswer = {
  data: {
    id: '7',
    type: 'categories',
    attributes: attributes('Women', null, 1),
    relationships: {
      sub_navigation_items: noReferences,
      stores: noReferences,
      top_store_categories: noReferences,
      top_stores: noReferences,
      featured_stores: noReferences,
      children: noReferences,
      top_products: noReferences,
    },
    links: { self: '' },
  },
  included: ['Shoes', 'Dresses', 'Tops', 'Jeans', 'Bags', 'Jewellery', 'Activewear'].map(
    exampleChild,
  ),
};
