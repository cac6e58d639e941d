/*
 * Opens the page of one store, given either its id or the whole record. An id is handed to the
 * component that fetches the store, a record goes straight to the page, and anything else ends in
 * the error text.
 */
import { isRecord } from '../../../helpers/foreignValues';
import { initialState } from '../../../locations/reducer';
import type { StoreRecord } from '../../../stores/types';
import { LumoraCardInStoreMerchantId } from './LumoraCardInStoreMerchantId';
import { LumoraCardInStoreMerchantPassObject } from './LumoraCardInStoreMerchantPassObject';
import { MerchantError } from './MerchantError';

interface Props {
  store?: StoreRecord;
  storeId?: string;
  collectionKey?: string;
}

/**
 * The `in` test below sees only keys present in the initial state, so these names are refused
 * separately: "errorKey" gives undefined.
 */
const LATER_FIELDS = [
  'userLocation',
  'selectedLocation',
  'searchAutocompleteResults',
  'inStoreUniqueCarousel',
  'errorMessage',
  'errorKey',
];

/** Collections lie beside the slice's own fields, which a link must not overwrite. */
const isFreeKey = (key: unknown) =>
  typeof key === 'string' && !(key in initialState) && !LATER_FIELDS.includes(key);

/**
 * When both are given, storeId wins. The React key makes another store mount afresh instead of
 * inheriting the last one's state.
 */
export const LumoraCardInStoreMerchant = ({ store, storeId, collectionKey }: Props) => {
  const key = isFreeKey(collectionKey) ? collectionKey : undefined;
  if (storeId)
    return <LumoraCardInStoreMerchantId key={storeId} collectionKey={key} storeId={storeId} />;
  // A link can only give a text here.
  if (!isRecord(store)) return <MerchantError />;
  return <LumoraCardInStoreMerchantPassObject key={store.id} collectionKey={key} store={store} />;
};
