import { View } from 'react-native';

import { getHideSearchResultsCount } from '#/core/featureFlags/fieldSelectors';
import { t } from '#/core/i18n/I18n';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';

const KINDS = {
  stores: {
    titleId: 'search.storeSuggestionTitle',
    countedId: 'search.storeSuggestionResultCount',
    hiddenBy: 'hide_store_count',
  },
  products: {
    titleId: 'search.productSuggestionTitle',
    countedId: 'search.productSuggestionResultCount',
    hiddenBy: 'hide_product_count',
  },
};

interface Props {
  kind: keyof typeof KINDS;
  count: number;
  loading: boolean;
  hasFailed: boolean;
  onPress: () => void;
}

export const SuggestionsHeader = ({ kind, count, loading, hasFailed, onPress }: Props) => {
  const { titleId, countedId, hiddenBy } = KINDS[kind];
  const hidesCount = useAppSelector(state => Boolean(getHideSearchResultsCount(state)?.[hiddenBy]));
  const placeholder = (
    <View style={[s.flx_row, s.aic]}>
      <LMText I18nId={titleId} style={[s.f3, s.b, s.mr1]} />
      {hidesCount ? null : (
        <LMText loading aria-hidden style={s.f3}>
          XX
        </LMText>
      )}
    </View>
  );
  return (
    <CategoryHeader
      categoryNameHtml
      categoryName={t(countedId, { resultCount: hasFailed || hidesCount ? '' : String(count) })}
      CategoryNameLoading={loading ? placeholder : undefined}
      displayRightButton={count > 0 && !hasFailed && !loading}
      onPress={onPress}
      // As tall without its arrow as with it, so that nothing jumps as the results come.
      style={[s.mh3, { minHeight: 52 }]}
    />
  );
};
