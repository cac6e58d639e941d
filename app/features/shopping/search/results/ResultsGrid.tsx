import { type ReactElement, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { dismissKeyboardOnDrag } from '#/core/sharedComponents/containers/dismissKeyboardOnDrag';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import {
  ShopItemGrid,
  type ShopItemGridHandle,
} from '#/features/shopping/products/catalog/ShopItemGrid';
import type { ShopItem } from '#/features/shopping/stores/cards/ShopItemCard';
import { searchContentOffset } from '../searchContentOffset';
import { SearchFailure } from '../SearchFailure';
import { resultCountText } from './resultCountText';

interface Props {
  shopItems: readonly ShopItem[];
  categoryName: string;
  titleId: string;
  count: number;
  /** A first page is loading. */
  loading: boolean;
  isPaging: boolean;
  hasFailed: boolean;
  /** Products come by `PRODUCT_SEARCH_PAGE_SIZE`, stores by the back-end's pages. */
  onEndReached: () => void;
  /** Asks again for the further page that failed. */
  retryPage: () => void;
  whenEmpty: ReactElement;
}

/** What the pages of found stores and of found products have in common. */
export const ResultsGrid = ({
  titleId,
  count,
  isPaging,
  hasFailed,
  retryPage,
  whenEmpty,
  ...grid
}: Props) => {
  const { loading, categoryName } = grid;
  const handle = useRef<ShopItemGridHandle>(null);
  useEffect(() => {
    if (loading) handle.current?.resetToTop();
  }, [loading]);

  // A failure is told where the consumer is looking: the list's top, or its end after a further page.
  const [lastLoad, setLastLoad] = useState<'first' | 'further'>('first');
  const load = loading ? 'first' : isPaging && 'further';
  if (load && load !== lastLoad) setLastLoad(load);

  const renderSummary = () => {
    if (loading) return <LMHorizontalLoader width="20%" height={22} />;
    if (hasFailed && lastLoad === 'first') return <SearchFailure style={s.mh0} />;
    return count > 0 ? <LMText style={[s.f5, s.gray40]}>{resultCountText(count)}</LMText> : null;
  };
  const header = (
    <View style={[s.mh3, s.mb3]}>
      <LMHeader>{t(titleId)}</LMHeader>
      {renderSummary()}
    </View>
  );
  const renderFooter = () => {
    if (isPaging) return <LMActivityIndicator style={[s.asc, s.mv3, { width: 24 }]} />;
    return hasFailed && lastLoad === 'further' ? (
      <SearchFailure onRetry={retryPage} style={s.mb3} />
    ) : null;
  };

  return (
    <ShopItemGrid
      {...grid}
      ref={handle}
      context="search-results"
      ListHeaderComponent={header}
      ListFooterComponent={renderFooter()}
      ListEmptyComponent={hasFailed ? null : whenEmpty}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      {...dismissKeyboardOnDrag()}
      contentContainerStyle={{ flexGrow: 1, paddingTop: searchContentOffset() }}
      testID={categoryName}
    />
  );
};
