import { useEffect } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getInAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { trendingDealStoresFetch } from '#/features/shopping/stores/actions';
import { openStoreInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { getTrendingDealStores } from '#/features/shopping/stores/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import { randomUUID } from '#/platform/security/randomUUID';
import { getHttpCorrelationId } from '../selectors';
import { SuggestionRow } from '../suggestions/SuggestionRow';
import { SearchSection } from './SearchSection';
import type { TrendingKind, TrendingLink } from './trendingLinks';

const openLink = (state: RootState, kind: TrendingKind, link: TrendingLink, index: number) => {
  const store = getTrendingDealStores(state)?.find(({ id }) => id === link.id);
  if (!store) {
    throw new Error(
      `TRENDING_QUERY_SUGGESTIONS: Clicked suggestion does not have corresponding store (store_id: ${link.id})`,
    );
  }
  const sessionId = randomUUID();
  openStoreInBrowser(store, false, undefined, false, sessionId);
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_STORE_CLICK, {
    shopUrl: store.storeUrl,
    merchantName: store.name,
    merchantId: store.merchantId,
    position: String(index),
    httpCorrelationId: getHttpCorrelationId(state),
    categoryName: `trending-${kind}`,
    context: `trending-${kind}`,
    dealName: link.name,
    openedWithInAppBrowser: getInAppBrowserEnabled(state),
    isSingleUseCardStore: store.isSingleUseCardStore,
    iab_token: sessionId,
  });
};

interface Props {
  suggestionType: TrendingKind;
  /** A new list fetches its stores. */
  querySuggestions: TrendingLink[];
}

export const TrendingQuerySuggestions = ({ suggestionType, querySuggestions }: Props) => {
  const store = useAppStore();
  useEffect(() => {
    store.dispatch(trendingDealStoresFetch(querySuggestions.map(({ id }) => id)));
  }, [querySuggestions, store]);

  const press = (link: TrendingLink, index: number) => {
    try {
      openLink(store.getState(), suggestionType, link, index);
    } catch (error) {
      captureException(error);
    }
  };

  return (
    <SearchSection
      titleId={suggestionType === 'deals' ? 'search.trendingDeals' : 'search.trending'}
    >
      {querySuggestions.map((link, index) => (
        <SuggestionRow key={index} text={link.name} onPress={() => press(link, index)} />
      ))}
    </SearchSection>
  );
};
