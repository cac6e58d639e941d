import type { StoredDocument, WatchCollection } from './documentStore.types';
import { askLocalService } from './localService.web';

/** The local back-end's collections never change, so one answer is all there is to tell. */
export const watchCollection: WatchCollection = (name, onDocuments, onError) => {
  let isWatching = true;
  askLocalService<StoredDocument[]>(`/document-store/${name}`).then(
    docs => isWatching && onDocuments(docs),
    (error: Error) => isWatching && onError(error),
  );
  return () => {
    isWatching = false;
  };
};
