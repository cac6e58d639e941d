import { modal } from '#/core/navigation/presets';
import { closedToLinks, mainRoute, route } from '#/core/navigation/route';

const loadSearch = () => import('./start/SearchContainer').then(file => file.SearchContainer);

export const searchRoutes = {
  productSearchFiltersModal: closedToLinks(
    mainRoute(modal, () =>
      import('./filters/ProductSearchFiltersModal').then(file => file.ProductSearchFiltersModal),
    ),
  ),

  // In the tabs and a small stack, which have their presentation: navigators/tabs and navigators/modal
  productCollectionModal: route(() =>
    import('#/features/shopping/products/collections/ProductCollection').then(
      file => file.ProductCollection,
    ),
  ),
  productCollectionListModal: route(() =>
    import('#/features/shopping/products/collections/ProductCollectionList').then(
      file => file.ProductCollectionList,
    ),
  ),
  searchGridContainerModal: route(() =>
    import('./results/SearchGridContainer').then(file => file.SearchGridContainer),
  ),
  searchContainer: route(loadSearch),
  inStoreSearchContainer: closedToLinks(route(loadSearch)),
  storeSearchResults: route(() =>
    import('./results/StoreSearchResultsContainer').then(file => file.StoreSearchResultsContainer),
  ),
  productSearchResults: route(() =>
    import('./results/ProductSearchResultsContainer').then(
      file => file.ProductSearchResultsContainer,
    ),
  ),
};
