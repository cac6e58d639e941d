import { nativeModule, onNativeEvent } from '../nativeModule';
import type { StoredDocument, WatchCollection } from './documentStore.types';

interface DocumentStore {
  subscribe(collection: string): void;
  unsubscribe(collection: string): void;
}

interface Snapshot {
  collection: string;
  docs?: StoredDocument[];
  error?: string;
}

export const watchCollection: WatchCollection = (name, onDocuments, onError) => {
  const native = nativeModule<DocumentStore>('DocumentStoreHelper');
  if (!native) {
    onError(new Error('The shell has no module for the document store'));
    return () => {};
  }
  const stop = onNativeEvent(
    'DocumentStoreHelper',
    'snapshot',
    ({ collection, docs, error }: Snapshot) => {
      if (collection !== name) return;
      if (docs) onDocuments(docs);
      else onError(new Error(error));
    },
  );
  native.subscribe(name);
  return () => {
    stop();
    native.unsubscribe(name);
  };
};
