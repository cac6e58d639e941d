import { useEffect } from 'react';

import { analyticsEventNames as events } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getInStoreServicesSearchEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { GET_IN_STORE_CATEGORIES_REQUEST } from '#/features/inStore/locations/actions';
import type { InStoreCategoryResource } from '#/features/inStore/locations/answers';
import { getInStoreCategories } from '#/features/inStore/locations/selectors';
import { useNavigateToCategory } from '#/features/inStore/lumoraCard/inStore/useNavigateToCategory';
import { SearchSection } from '../start/SearchSection';
import { SuggestionRow } from '../suggestions/SuggestionRow';
import { SearchNewBadge } from './SearchNewBadge';

const context = 'in-store';
const LISTED = 6;

export const InStoreSearchServicesCategories = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getInStoreServicesSearchEnabled);
  const { categories } = useAppSelector(getInStoreCategories);
  const navigateToCategory = useNavigateToCategory({ backTitle: t('POS.card.search.heading') });
  const isVisible = isEnabled && categories.length > 0;

  useEffect(() => {
    if (isEnabled) dispatch({ type: GET_IN_STORE_CATEGORIES_REQUEST });
  }, [dispatch, isEnabled]);

  useEffect(() => {
    if (!isVisible) return;
    amplitudeClient.logEventWithProps(events.SHOPDIRECTORY_SEARCH_SERVICES_CATEGORIES_VIEW, {
      context,
    });
  }, [isVisible]);

  const open = (category: InStoreCategoryResource) => {
    const { title, category_id } = category.attributes;
    const facts = { categoryName: title, categoryId: String(category_id), context };
    amplitudeClient.logEventWithProps(events.SHOPDIRECTORY_SEARCH_SERVICES_CATEGORY_CLICK, facts);
    navigateToCategory(category);
    amplitudeClient.logEventWithProps(events.SHOPDIRECTORY_CATEGORY_LIST_VIEW, facts);
  };

  if (!isVisible) return null;
  return (
    <SearchSection titleId="search.discoverServices" accessory={<SearchNewBadge />}>
      {categories.slice(0, LISTED).map(category => (
        <SuggestionRow
          key={category.id}
          text={category.attributes.title}
          onPress={() => open(category)}
          testID={`searchCategory-${category.id}`}
        />
      ))}
    </SearchSection>
  );
};
