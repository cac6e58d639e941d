/*
 * Fetches product collections by slug and shows them as grids. There are two forms: a list of
 * slugs, each with its own request and view event, or one parent slug whose child collections are
 * shown in a given order under a single view event. Both go through useCollection, and both show
 * the same spinner or error text in place of a collection that isn't there.
 */
import { useMemo } from 'react';

import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { storeDirectoryClient } from '#/core/requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s, sizes } from '#/core/styles/tachyons';
import { ProductCollectionGrid } from '#/features/shopping/products/collections/ProductCollectionGrid';
import { shapeCollectionBySlugResponse } from '#/features/shopping/products/shapeCollection';
import type { CollectionAnswer, ProductCollectionRecord } from '#/features/shopping/products/types';
import { logStorefrontProductsViewedEvent } from '../storefrontAnalytics';
import type { StorefrontAnalytics, StorefrontStore } from '../types';
import { ViewedSection } from './ViewedSection';

interface SlugProps {
  slug: string;
  collectionOrder?: string[];
  store?: StorefrontStore;
  analytics: StorefrontAnalytics;
}

/**
 * Without data the collection is undefined, and hasFailed tells waiting from failure. Shaping is
 * memoised on the data, so renders in between keep the same collection object.
 */
const useCollection = (slug: string) => {
  const { data, error } = useKestro(storeDirectoryClient.getCollectionBySlug, [], { slug });
  const collection = useMemo(
    () => data && shapeCollectionBySlugResponse(data.data as CollectionAnswer),
    [data],
  );
  return { collection, hasFailed: Boolean(error) };
};

const Pending = ({ hasFailed }: { hasFailed: boolean }) =>
  hasFailed ? (
    <LMErrorText I18nId="errors.default3" style={[s.tc, s.ma4]} />
  ) : (
    <LMActivityIndicator style={[s.asc, s.mv4]} />
  );

const Grid = (props: { collection: ProductCollectionRecord; analytics: StorefrontAnalytics }) => (
  <ProductCollectionGrid {...props} showHeader freezeCategoryHeaderTextSize fontSize={sizes.f4} />
);

/**
 * A collection that has arrived stays on show even if an error is reported beside it; only a
 * missing one gives way to the error text.
 */
const SlugOfSingleProductCollection = ({ slug, store, analytics }: SlugProps) => {
  const { collection, hasFailed } = useCollection(slug);
  if (!collection) return <Pending hasFailed={hasFailed} />;
  return (
    <ViewedSection
      subject={collection.productIds.length > 0}
      onViewed={() => logStorefrontProductsViewedEvent(store, collection, undefined, analytics)}
    >
      <Grid collection={collection} analytics={analytics} />
    </ViewedSection>
  );
};

/**
 * Sorts the children by their place in collectionOrder. With the order b, a, the children a, c, b
 * get the places 1, -1 and 0 and show as c, b, a. The sort is stable, so unnamed ones keep the
 * answer's order, and toSorted copies, which leaves the memoised parent untouched.
 */
const SlugOfNestedProductCollections = ({
  slug,
  collectionOrder = [],
  store,
  analytics,
}: SlugProps) => {
  const { collection: parent, hasFailed } = useCollection(slug);
  const isShown = !!parent && !hasFailed;
  // One event covers the parent with all its children. The key is false until the parent is shown
  // and then its id, so the arrival of the answer counts as a change.
  useWhileFocused(() => {
    if (isShown) logStorefrontProductsViewedEvent(store, undefined, parent, analytics);
  }, isShown && parent.id);
  // Stands after the hooks, which must run while loading too. Unlike a single collection, a parent
  // gives way to the error text even if it had arrived.
  if (!parent || hasFailed) return <Pending hasFailed={hasFailed} />;
  // Those that the order doesn't name come first.
  return parent.collections
    .toSorted(
      (one, other) => collectionOrder.indexOf(one.slug) - collectionOrder.indexOf(other.slug),
    )
    .map(child => <Grid key={child.id} collection={child} analytics={analytics} />);
};

interface Props extends Omit<SlugProps, 'slug'> {
  /** A parent collection, shown only without a list. */
  slug?: string;
  slugList?: string[];
}

/** The directory's collections that a storefront's flag entry names. */
export const StorefrontProductCollectionList = ({ slug, slugList, ...rest }: Props) => {
  // A list with entries wins over the slug, while an empty one falls through to it. Each slug gets
  // a component of its own, so the number of hooks stays fixed and one failure doesn't touch the
  // others.
  if (slugList?.length)
    return slugList.map(each => <SlugOfSingleProductCollection key={each} slug={each} {...rest} />);
  return slug ? <SlugOfNestedProductCollections slug={slug} {...rest} /> : null;
};
