import { resolveIds, uniqueById } from '#/core/helpers/byId';
import { addProtocolIfNotPresent } from '#/core/helpers/url';
import { LOCAL_HOST } from '#/core/requests/servers';
import type { Resource } from '../answers';
import type { CategoryResource, StoreCategoryResource } from './answers';
import type {
  Category,
  CategoryItems,
  CategoryRecord,
  CategoryStoreJoin,
  NavigationItemRecord,
  ResolvedCategoryRecord,
} from './types';

const linkOf = ({ relationships }: CategoryResource, name: 'stores' | 'featured_stores') =>
  relationships?.[name]?.links?.related?.replace('localhost', LOCAL_HOST);

const sharedFields = (item: CategoryResource) => ({
  id: item.id,
  type: item.type,
  slug: item.attributes.slug,
  featuredStoresUrl: linkOf(item, 'featured_stores') ?? null,
  topStores: item.relationships?.top_stores?.data ?? [],
  topStoresCategories: item.relationships?.top_store_categories?.data ?? [],
});

export const structureItemCategoryType = (item: CategoryResource): CategoryRecord => ({
  ...sharedFields(item),
  name: item.attributes.name ?? '',
  highlighted: item.attributes.highlighted,
  position: item.attributes.position,
  storesUrl: linkOf(item, 'stores'),
  pinned: item.attributes.pinned ?? false,
  children: item.relationships?.children?.data ?? [],
  pageDescription: item.attributes.page_description ?? '',
});

const structureItemNavigationType = (item: CategoryResource): NavigationItemRecord => {
  const { attributes } = item;
  return {
    ...sharedFields(item),
    name: attributes.title ?? '',
    isLink: !attributes.category_id,
    link: attributes.link,
    parentId: attributes.parent_id,
    highlighted: attributes.bold,
    color: (attributes.color?.name && attributes.color.hex_code) || null,
    position: attributes.row,
    updatedAt: attributes.updated_at,
    storesUrl: linkOf(item, 'stores') ?? '',
    children: item.relationships?.sub_navigation_items?.data,
  };
};

export const categoriesStoresJoiningItemStructure = ({
  id,
  attributes,
}: StoreCategoryResource): CategoryStoreJoin => ({
  id,
  storeId: attributes?.store_id?.toString(),
  categoryId: attributes?.category_id?.toString(),
  mainImage: addProtocolIfNotPresent(attributes?.main_image_url),
  featuredImage: addProtocolIfNotPresent(attributes?.featured_image_url),
});

const mergeField = (under: unknown, over: unknown) => {
  if (over === undefined) return under;
  if (!Array.isArray(under) || !Array.isArray(over)) return over;
  return uniqueById<Resource>([...over, ...under.slice(over.length)]);
};

/**
 * Answers are partial: the list of all categories names no top stores, the featured list no children.
 * So what `over` lacks stays, the tail of a list included.
 */
export const mergeCategory = (under: Category | undefined, over: Category): Category => {
  const merged: Record<string, unknown> = { ...under };
  for (const [field, value] of Object.entries(over))
    merged[field] = mergeField(merged[field], value);
  return merged as unknown as Category;
};

/** With a stored record, the item only fills in what that lacks. */
export const shapeCategoryResponse = (item: CategoryResource, stored?: Category): Category => {
  const shaped =
    item.type === 'categories'
      ? structureItemCategoryType(item)
      : structureItemNavigationType(item);
  return stored ? mergeCategory(shaped, stored) : shaped;
};

export const mapShapedCategoryToCategory = (
  { type: _type, children = [], ...category }: CategoryRecord,
  items: CategoryItems = {},
): ResolvedCategoryRecord => ({
  ...category,
  children: resolveIds(
    items,
    children.map(({ id }) => id),
  ),
});
