import { useEffect } from 'react';

import { analyticsEventNames as events } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { getInStoreServicesSearchEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { GET_IN_STORE_CATEGORIES_REQUEST } from '../../locations/actions';
import type { InStoreCategoryResource } from '../../locations/answers';
import { getInStoreCategories } from '../../locations/selectors';
import { useNavigateToCategory } from '../../lumoraCard/inStore/useNavigateToCategory';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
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
