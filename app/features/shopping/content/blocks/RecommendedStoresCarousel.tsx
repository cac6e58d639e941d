/*
 * Shows the recommended stores as a row on a content page. Both the stores and their category come
 * from the Redux state, and StoresRow does the drawing and the offer handling.
 */
import { useAppSelector } from '#/core/state/hooks';
import type { ListAnalytics } from '#/features/shopping/stores/carousels/types';
import { getCategoryOfRecommendedStores } from '#/features/shopping/stores/categories/recommendedCategory';
import { getRecommendedStores } from '#/features/shopping/stores/selectors';
import { named } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';
import { StoresRow } from './StoresRow';

export const RecommendedStoresCarousel = ({ analytics }: { analytics?: ListAnalytics }) => {
  const stores = useAppSelector(getRecommendedStores);
  const category = useAppSelector(getCategoryOfRecommendedStores);
  // With no stores the whole row goes, heading included, instead of leaving an empty strip.
  if (stores.length === 0) return null;
  return <StoresRow category={category} stores={stores} analytics={analytics} />;
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Recommended Stores Carousel'),
  hideFromInsertMenu: false,
});
