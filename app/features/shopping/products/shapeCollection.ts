import type {
  CollectionAnswer,
  CollectionItem,
  NestedProductCollection,
  ProductCollectionRecord,
  ProductItem,
} from './types';

type Included = CollectionAnswer['included'];

const idsOf = (references: { id: string }[] = []) => references.map(({ id }) => id);

// A collection and a product may share an id.
const isCollection = (member: CollectionItem | ProductItem): member is CollectionItem =>
  member.type === 'collection_v2';

const shapeSingleProductCollectionResponse = (
  { id, attributes, relationships }: CollectionItem,
  included?: Included,
): ProductCollectionRecord => {
  const productIds = included ? idsOf(relationships?.top_products?.data) : [];
  return {
    id,
    name: attributes.name,
    slug: attributes.slug,
    position: attributes.position,
    priceRange: attributes.price_range,
    totalProductCount: attributes.total_product_count,
    source: attributes.source,
    productIds,
    products: (included ?? []).filter(
      (member): member is ProductItem => !isCollection(member) && productIds.includes(member.id),
    ),
    showUpdatedTag: false,
    lastUpdated: attributes.last_updated,
  };
};

const shapeNestedProductCollections = (
  item: CollectionItem,
  included?: Included,
): NestedProductCollection => {
  const collectionIds = idsOf(item.relationships?.children?.data);
  return {
    ...shapeSingleProductCollectionResponse(item, included),
    collectionIds,
    collections: (included ?? [])
      .filter(isCollection)
      .filter(({ id }) => collectionIds.includes(id))
      .map(child => shapeSingleProductCollectionResponse(child, included)),
  };
};

export const shapeCollectionBySlugResponse = ({ data, included }: CollectionAnswer) =>
  shapeNestedProductCollections(data, included);

export const shapeRecommendedCollectionsResponse = ({
  data,
  included,
}: CollectionAnswer<CollectionItem[]>) =>
  data.map(item => shapeNestedProductCollections(item, included));
