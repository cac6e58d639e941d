import { animatedSheet, slide, whiteCard } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const storesRoutes = {
  categoryScreenModal: unbuilt({ ...slide, cardStyle: whiteCard }),
  categoryScreenFiltersModal: unbuilt(animatedSheet),

  // In the shop tab and the small stacks, which have their presentation: navigators/
  categoryScreen: unbuilt(),
  storeDetailModal: unbuilt(),
  categoriesMenuRoot: unbuilt(),
};
