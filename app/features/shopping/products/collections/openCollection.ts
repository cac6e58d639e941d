import AsyncStorage from '@react-native-async-storage/async-storage';

import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { getIsProductCollectionUpdatedTagEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { updateShowProductCollectionUpdatedTag } from '../actions';
import { COLLECTION_CLICK } from './collectionEvents';
import type { Collection, CollectionAnalytics, CollectionOrigin } from './types';
import { collectionTimestampKey } from './updatedTag';

const getIsOldCollection = (collection: Collection) => 'productIds' in collection;

export const navigateToProductCollection = (
  collection: Collection,
  backTitle?: string,
  analytics?: CollectionAnalytics,
) =>
  NavigationService.navigate('productCollectionModal', {
    id: collection.id,
    name: collection.name,
    slug: collection.slug,
    source: collection.source,
    productIds: getIsOldCollection(collection) ? collection.productIds : [],
    backTitle,
    analytics,
  });

const storeCollectionLastUpdatedTimestamp = async (
  collectionId: string,
  lastUpdated?: string | null,
) => {
  if (typeof lastUpdated === 'string')
    await AsyncStorage.setItem(collectionTimestampKey(collectionId), lastUpdated);
};

const markAsSeen = async ({ id, lastUpdated }: Collection) => {
  try {
    await storeCollectionLastUpdatedTimestamp(id, lastUpdated);
    getStore().dispatch(updateShowProductCollectionUpdatedTag(id, false));
  } catch {
    // The badge stays.
  }
};

export const openCollection = (
  collection: Collection,
  { backTitle, analytics }: CollectionOrigin,
  event: EventProperties,
) => {
  navigateToProductCollection(collection, backTitle, analytics);
  if (getIsProductCollectionUpdatedTagEnabled(getStore().getState())) void markAsSeen(collection);
  amplitudeClient.logEventWithProps(COLLECTION_CLICK, {
    collectionName: collection.name,
    collectionId: collection.id,
    collectionSource: collection.source,
    position: collection.position,
    ...event,
  });
};
