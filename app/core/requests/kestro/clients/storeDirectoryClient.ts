import { buildVersionedStoresUrl } from '../../storeUrls';
import { getCategory } from '../calls/categoryCall';
import { getCollectionBySlug, getRecommendedCollections } from '../calls/collectionCalls';
import { getStore } from '../calls/storeCall';
import { createClient } from '../createClient';
import { createFetch } from '../createFetch';
import { kestroDebug } from '../debugMode';
import { bearerAuthHeader, lumoraHeaders, timeout, url } from '../middlewares';

export const storeDirectoryCalls = {
  getCollectionBySlug,
  getRecommendedCollections,
  getCategory,
  getStore,
};

export const storeDirectoryClient = createClient(storeDirectoryCalls, {
  fetch: createFetch(
    url(path => buildVersionedStoresUrl(path)),
    lumoraHeaders(),
    bearerAuthHeader(),
    kestroDebug(),
    timeout(),
  ),
});
