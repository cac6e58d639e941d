/*
 * Chooses how the merchant page gets its store: by loading it from an id, or straight from a
 * record passed in. With neither usable it shows a load failure.
 */
import { isRecord } from '#/core/helpers/foreignValues';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { LumoraCardInStoreMerchantId } from './LumoraCardInStoreMerchantId';
import { LumoraCardInStoreMerchantPassObject } from './LumoraCardInStoreMerchantPassObject';

interface Props {
  store?: StoreRecord;
  storeId?: string;
  collectionKey?: string;
}

export const LumoraCardInStoreMerchant = ({ store, storeId, collectionKey }: Props) => {
  // A non-empty id wins over a record. The key remounts the page when the store changes, so no
  // state carries over from the previous one.
  if (storeId)
    return (
      <LumoraCardInStoreMerchantId key={storeId} collectionKey={collectionKey} storeId={storeId} />
    );
  // A link can only give a text here.
  if (!isRecord(store)) return <LMLoadFailure />;
  return (
    <LumoraCardInStoreMerchantPassObject
      key={store.id}
      collectionKey={collectionKey}
      store={store}
    />
  );
};
