import { modal } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const searchRoutes = {
  productSearchFiltersModal: unbuilt(modal),

  // In the shop tab and its small stacks, which have their presentation: navigators/tabs and navigators/modal
  productCollectionModal: unbuilt(),
  productCollectionListModal: unbuilt(),
  searchGridContainerModal: unbuilt(),
  searchContainer: unbuilt(),
  storeSearchResults: unbuilt(),
  productSearchResults: unbuilt(),
};
