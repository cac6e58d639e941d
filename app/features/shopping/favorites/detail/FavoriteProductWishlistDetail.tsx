import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { withProfiler } from '#/core/analytics/withProfiler';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { SecondaryBottomBar } from '../bottomBar/BottomBar';
import { FavoritesBudgetingTooltip } from '../budget/FavoritesBudgetingTooltip';
import { FavoritesPlanBudgetBottomTab } from '../budget/FavoritesPlanBudgetBottomTab';
import { useBudgetingMode } from '../budget/useBudgetingMode';
import { useSelection } from '../budget/useSelection';
import { WISHLIST_CHANNEL } from '../constants';
import { FavoritesEmpty } from '../overview/FavoritesEmpty';
import { getShowFavoritesBudgetingTooltip } from '../selectors';
import { FavoritesProductWishlistsHeader, HEADER_HEIGHT } from './FavoritesProductWishlistsHeader';
import { WishlistProducts } from './WishlistProducts';
import {
  type WishlistProps,
  withFavoriteProductWishlistItems,
} from './withFavoriteProductWishlistItems';

const WishlistDetail = ({ listId, listName, isDefault, cachedProducts }: WishlistProps) => {
  const isFocused = useIsFocused();
  const showsTooltip = useAppSelector(getShowFavoritesBudgetingTooltip);
  const [isBudgetingMode, setBudgetingMode] = useBudgetingMode();
  const { ids, toggle, count, total, hasMultipleCurrencies } = useSelection(
    cachedProducts,
    isBudgetingMode,
  );
  const hasProducts = cachedProducts.length > 0;

  const openBudgetPlan = () => {
    amplitudeClient.logEventWithProps('Favorite - List breakdown - Click', {
      listName,
      listTotalBalance: total.amount,
      numberProducts: count,
    });
    NavigationService.navigate('favouritesPlanBudgetBottomSheet', {
      totalAmountSelected: total,
      hasMultipleCurrencies,
    });
  };

  return (
    <View style={[s.flx_i, s.of_hidden]}>
      <FavoritesProductWishlistsHeader
        isAnimated={hasProducts && showsTooltip}
        isDefault={String(isDefault) === 'true'}
        isBudgetingMode={isBudgetingMode}
        onBudgetModeChange={setBudgetingMode}
        onManageWishlistBottomSheet={() =>
          NavigationService.navigate('manageWishlistBottomSheet', { listId, listName })
        }
      />
      {showsTooltip ? (
        <FavoritesBudgetingTooltip containerStyle={{ top: HEADER_HEIGHT - 12 }} />
      ) : null}
      <LMHeader style={[s.ph3, s.pb2]}>{listName}</LMHeader>
      {hasProducts ? (
        <WishlistProducts
          products={cachedProducts}
          selectedIds={ids}
          listId={listId}
          listName={listName}
          isBudgetingMode={isBudgetingMode}
          onToggle={toggle}
        />
      ) : (
        <FavoritesEmpty products />
      )}
      <SecondaryBottomBar isVisible={isBudgetingMode}>
        <FavoritesPlanBudgetBottomTab
          itemsNumberSelected={count}
          totalAmount={total}
          isSelected={count > 0 && total.amount > 0}
          onPress={openBudgetPlan}
        />
      </SecondaryBottomBar>
      {/* A rename that fails closes its sheet, and is told here. */}
      {isFocused ? <SnackBarContainer channel={WISHLIST_CHANNEL} containerStyle={s.pa3} /> : null}
    </View>
  );
};

export const FavoriteProductWishlistDetail = withProfiler(
  withFavoriteProductWishlistItems(WishlistDetail),
  'FavoriteProductWishlistDetail',
);
