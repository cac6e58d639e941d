import { NativeEventEmitter, NativeModules } from 'react-native';

import { nativeModule } from '../nativeModule';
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
  const events = new NativeEventEmitter(NativeModules.DocumentStoreHelper);
  const subscription = events.addListener('snapshot', ({ collection, docs, error }: Snapshot) => {
    if (collection !== name) return;
    if (docs) onDocuments(docs);
    else onError(new Error(error));
  });
  native.subscribe(name);
  return () => {
    subscription.remove();
    native.unsubscribe(name);
  };
};
