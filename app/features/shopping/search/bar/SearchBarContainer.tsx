import { StyleSheet, View } from 'react-native';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { useListHeaderHideSnapAnimation } from '#/core/sharedComponents/rows/listHeaderHideSnapAnimation';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { scrollEndDragVelocity, shopFeedScroll } from '#/features/shopping/feed/scrollValues';
import { clearFilters } from '#/features/shopping/stores/actions';
import { clearSearchResults } from '../actions';
import { resetNarrowedSearch } from '../resetNarrowedSearch';
import { useSearchPlace } from '../useSearchPlace';
import { isResultsRoute } from './isResultsRoute';
import { openSearchScreen } from './openSearchScreen';
import { SearchBackButton } from './SearchBackButton';
import { SearchBar } from './SearchBar';
import { SearchFiltersButton } from './SearchFiltersButton';
import { ShopHeader } from './ShopHeader';
import { useEasedSwitch } from './useEasedSwitch';

interface Props {
  /** The route on show in the stack beneath. */
  currentRouteName: string;
  context?: 'in-store';
}

const HIDING_DISTANCE = 70;

/** Lies over a stack: the shop's header over the feed, the search row over every other screen. */
export const SearchBarContainer = ({ currentRouteName, context }: Props) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isInStore = context === 'in-store';
  useSearchPlace(context ?? 'shop');
  const isOnResults = isResultsRoute(currentRouteName);
  const searchMode = currentRouteName !== 'shopDirectory';
  const searchTransition = useEasedSwitch(searchMode, { isNative: false });
  const translateY = useListHeaderHideSnapAnimation(
    shopFeedScroll,
    scrollEndDragVelocity,
    HIDING_DISTANCE,
  );

  const openSearchMode = () => {
    dispatch(clearFilters());
    openSearchScreen();
  };

  const leaveSearch = () => {
    dispatch(clearSearchResults());
    if (isInStore) NavigationService.navigate('lumoraCardInStore');
    else NavigationService.navigate('shopDirectory');
  };

  const leaveResults = () => {
    resetNarrowedSearch(store, isInStore);
    openSearchScreen(context);
  };

  if (!searchMode) {
    return (
      <LMErrorBoundary>
        <ShopHeader
          translateY={translateY}
          searchTransition={searchTransition}
          onBackButtonPressed={leaveSearch}
          openSearchMode={openSearchMode}
        />
      </LMErrorBoundary>
    );
  }

  const top = getStatusBarOffset();
  return (
    <>
      <View style={[styles.cover, { height: top + sizes.mt5 }]} />
      <View style={[styles.row, { top }]}>
        <SearchBackButton
          color={palette.black}
          onPress={isOnResults ? leaveResults : leaveSearch}
          style={styles.back}
          testID="searchBackButton"
        />
        <SearchBar
          context={context}
          currentRouteName={currentRouteName}
          placeholderTextColor={palette.gray60}
          containerStyle={s.flx_i}
        />
        {isOnResults ? (
          <SearchFiltersButton currentRouteName={currentRouteName} context={context} />
        ) : null}
      </View>
    </>
  );
};

const across = { position: 'absolute', left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  cover: { ...across, top: 0, zIndex: 1, backgroundColor: palette.whiteTransparent90 },
  row: { ...across, zIndex: 2, flexDirection: 'row', alignItems: 'center', paddingRight: 14 },
  back: { width: 44, height: 44 },
});
