import { useMemo } from 'react';
import { FlatList } from 'react-native';

import { withProfiler } from '#/core/analytics/withProfiler';
import { t } from '#/core/i18n/I18n';
import { storeDirectoryClient } from '#/core/requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { s, sizes } from '#/core/styles/tachyons';
import { CatalogLoader } from '#/features/shopping/stores/catalog/CatalogLoader';
import { shapeCollectionBySlugResponse } from '../shapeCollection';
import { CollectionHeading } from './CollectionHeading';
import { ProductCollectionGrid } from './ProductCollectionGrid';
import type { Collection, CollectionAnalytics } from './types';

interface Props {
  productCollection?: Collection;
  /** Of a group to load, when none is given. */
  slug?: string;
  analytics?: CollectionAnalytics;
}

const DEFAULT_ANALYTICS = { context: 'Collection of Collections List Page' };

const CollectionList = ({ group, analytics }: { group: Collection } & Pick<Props, 'analytics'>) =>
  group.collections?.length ? (
    <FlatList
      data={group.collections}
      keyExtractor={({ id }) => id}
      initialNumToRender={3}
      windowSize={5}
      ListHeaderComponent={
        <CollectionHeading
          title={group.name}
          count={t('productCollection.collectionCount', { count: group.collections.length })}
        />
      }
      renderItem={({ item }) => (
        <ProductCollectionGrid
          collection={item}
          analytics={analytics}
          showHeader
          fontSize={sizes.f4}
          style={s.mb3}
        />
      )}
      showsVerticalScrollIndicator={false}
      testID="collectionList"
    />
  ) : null;

const SlugList = ({ slug, analytics }: { slug: string } & Pick<Props, 'analytics'>) => {
  const { data, error, mutate } = useKestro(storeDirectoryClient.getCollectionBySlug, [], { slug });
  const group = useMemo(() => data && shapeCollectionBySlugResponse(data.data), [data]);
  if (error) return <LMLoadFailure onRetry={() => void mutate()} />;
  return group ? <CollectionList group={group} analytics={analytics} /> : <CatalogLoader />;
};

export const ProductCollectionList = withProfiler(function ProductCollectionList({
  productCollection,
  slug,
  analytics = DEFAULT_ANALYTICS,
}: Props) {
  // A link may put a text here.
  if (productCollection && typeof productCollection === 'object')
    return <CollectionList group={productCollection} analytics={analytics} />;
  return slug ? <SlugList slug={slug} analytics={analytics} /> : null;
}, 'ProductCollectionList');
