/*
 * A content block that shows the recommended stores from the app's own state, not from the content
 * service. The block takes no inputs of its own, only the analytics details that it hands on to
 * the row.
 */
import { useAppSelector } from '../../state/hooks';
import type { ListAnalytics } from '../../stores/carousels/types';
import { getCategoryOfRecommendedStores } from '../../stores/categories/recommendedCategory';
import { getRecommendedStores } from '../../stores/selectors';
import { named } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';
import { StoresRow } from './StoresRow';

export const RecommendedStoresCarousel = ({ analytics }: { analytics?: ListAnalytics }) => {
  const stores = useAppSelector(getRecommendedStores);
  const category = useAppSelector(getCategoryOfRecommendedStores);
  // Without recommendations the block takes up no space. The check stands after both selectors
  // because hooks must run on each render.
  if (stores.length === 0) return null;
  return <StoresRow category={category} stores={stores} analytics={analytics} />;
};

/**
 * The flag follows the spread, so it holds whatever named returns.
 */
export const generateConfig = (): ContentBlockConfig => ({
  ...named('Recommended Stores Carousel'),
  hideFromInsertMenu: false,
});
