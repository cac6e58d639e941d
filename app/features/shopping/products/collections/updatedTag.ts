import AsyncStorage from '@react-native-async-storage/async-storage';

import type { Action } from '#/core/state/actions';
import { call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  type CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG,
  updateShowProductCollectionUpdatedTag,
} from '../actions';

/** Holds the collection's `lastUpdated` of when it was last opened. */
export const collectionTimestampKey = (collectionId: string) =>
  `@Lumora:shopProductCollectionTimestamp${collectionId}`;

const hasChangedSinceOpened = async (collectionId: string, lastUpdated: string | null) => {
  if (lastUpdated === null) return false;
  const opened = await AsyncStorage.getItem(collectionTimestampKey(collectionId)).catch(() => null);
  return !opened || opened < lastUpdated;
};

export function* doCheckProductCollectionUpdatedTagStatus({
  collectionId,
  lastUpdated,
}: Action<typeof CHECK_SHOW_PRODUCT_COLLECTION_UPDATED_TAG>): Saga {
  const show = yield* call(hasChangedSinceOpened, collectionId, lastUpdated);
  yield* put(updateShowProductCollectionUpdatedTag(collectionId, show));
}
