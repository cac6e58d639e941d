import { type ReactElement, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import { ShopItemGrid, type ShopItemGridHandle } from '../../products/catalog/ShopItemGrid';
import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { dismissKeyboardOnDrag } from '../../sharedComponents/containers/dismissKeyboardOnDrag';
import { LMHeader } from '../../sharedComponents/text/LMHeader';
import { LMHorizontalLoader } from '../../sharedComponents/text/LMHorizontalLoader';
import { LMText } from '../../sharedComponents/text/LMText';
import type { ShopItem } from '../../stores/cards/ShopItemCard';
import { s } from '../../styles/tachyons';
import { searchContentOffset } from '../searchContentOffset';
import { SearchErrorText } from '../SearchErrorText';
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
  onEndReached: () => void;
  whenEmpty: ReactElement;
}

/** What the pages of found stores and of found products have in common. */
export const ResultsGrid = ({ titleId, count, isPaging, hasFailed, whenEmpty, ...grid }: Props) => {
  const { loading, categoryName } = grid;
  const handle = useRef<ShopItemGridHandle>(null);
  useEffect(() => {
    if (loading) handle.current?.resetToTop();
  }, [loading]);

  const header = (
    <View style={[s.mh3, s.mb3]}>
      <LMHeader>{t(titleId)}</LMHeader>
      {loading ? <LMHorizontalLoader width="20%" height={22} /> : null}
      {!loading && count > 0 ? (
        <LMText style={[s.f5, s.gray40]}>{resultCountText(count)}</LMText>
      ) : null}
    </View>
  );
  const renderFooter = () => {
    if (isPaging) return <LMActivityIndicator style={[s.asc, s.mv3, { width: 24 }]} />;
    return hasFailed ? <SearchErrorText style={s.mb3} /> : null;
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
