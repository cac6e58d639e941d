import { modal } from '../navigation/presets';
import { route, unbuilt } from '../navigation/route';

export const searchRoutes = {
  productSearchFiltersModal: unbuilt(modal),

  // In the shop tab and its small stacks, which have their presentation: navigators/tabs and navigators/modal
  productCollectionModal: route(() =>
    import('../products/collections/ProductCollection').then(file => file.ProductCollection),
  ),
  productCollectionListModal: route(() =>
    import('../products/collections/ProductCollectionList').then(
      file => file.ProductCollectionList,
    ),
  ),
  searchGridContainerModal: unbuilt(),
  searchContainer: unbuilt(),
  storeSearchResults: unbuilt(),
  productSearchResults: unbuilt(),
};
