import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { s } from '#/core/styles/tachyons';
import type { FeedCategory } from '#/features/shopping/feed/types';
import type { TileAnalytics } from '../cards/types';

export interface FeedCategoryProps {
  categoryStores: FeedCategory;
  analytics: TileAnalytics & { categoryId?: string };
}

export const HEADER_STYLE = [s.mh3, s.mt3, s.mb2, s.pb1];

export const FeedCategoryHeader = ({ categoryStores, analytics }: FeedCategoryProps) => {
  const openCategory = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_CATEGORY_LIST_VIEW, {
      ...analytics,
    });
    NavigationService.navigate('categoryScreen', {
      categorySlug: categoryStores.slug,
      context: 'category-preview',
    });
  };
  return (
    <CategoryHeader
      categoryName={categoryStores.name}
      onPress={openCategory}
      style={HEADER_STYLE}
    />
  );
};
