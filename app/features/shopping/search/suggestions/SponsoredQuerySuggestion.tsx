import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { openSponsoredSuggestionInBrowser } from '#/features/shopping/stores/opening/openShopPages';
import { randomUUID } from '#/platform/security/randomUUID';
import { saveRecentSearch } from '../actions';
import { getCurrentSearch } from '../selectors';
import type { SponsoredQuerySuggestion as Entry } from '../sponsored/types';
import { useImpression } from '../sponsored/useImpression';
import { SuggestionRow } from './SuggestionRow';

interface Props {
  entry: Entry;
  /** The rows of the list that it heads. */
  totalResults: number;
}

export const SponsoredQuerySuggestion = ({ entry, totalResults }: Props) => {
  const store = useAppStore();
  const describe = (state: RootState) => ({
    isGuest: getIsGuest(state),
    ...getCurrentSearch(state),
    shopUrl: entry.clickUrl,
    merchantName: entry.merchant?.name,
    merchantId: entry.merchant?.merchantId,
    isSingleUseCardStore: entry.merchant?.isSingleUseCardStore,
    context: 'sponsored-search',
  });

  useImpression(entry.impressionUrl, state =>
    amplitudeClient.logEventWithProps(
      'ShopDirectory - Sponsored Search Query - Viewed',
      describe(state),
    ),
  );

  const open = () => {
    store.dispatch(saveRecentSearch());
    const sessionId = randomUUID();
    amplitudeClient.logEventWithProps(analyticsEventNames.SHOPDIRECTORY_STORE_CLICK, {
      ...describe(store.getState()),
      query_suggestion: entry.querySuggestion,
      totalResults,
      position: 0,
      type: 'query',
      paid: true,
      adNetwork: entry.source,
      iab_token: sessionId,
    });
    openSponsoredSuggestionInBrowser(entry, sessionId);
  };

  return (
    <SuggestionRow
      text={entry.querySuggestion}
      onPress={open}
      icon={
        <LMLoadingImage
          source={{ uri: entry.imageUrl }}
          resizeMode="contain"
          containerStyle={[s.w_100, s.h_100, s.bg_gray96, s.br2, s.of_hidden]}
          style={s.flx_i}
        />
      }
      label={<LMText I18nId="search.sponsored" style={[s.f8, s.gray40, s.ml2]} />}
      testID="sponsoredSuggestion"
    />
  );
};
