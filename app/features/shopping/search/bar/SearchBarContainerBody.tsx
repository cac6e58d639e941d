import { Animated, StyleSheet, View } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { CategoriesSearchBar } from '../CategoriesSearchBar';
import { CARD_INSET, CARD_RADIUS, type Translation } from './headerCard';
import { SearchBackButton } from './SearchBackButton';

interface Props {
  animatedSearchBarTranslateY: Translation;
  searchTransition: Animated.Value;
  onBackButtonPressed: () => void;
  openSearchMode: () => void;
}

export const SearchBarContainerBody = ({
  animatedSearchBarTranslateY: translateY,
  searchTransition,
  onBackButtonPressed,
  openSearchMode,
}: Props) => {
  // The arrow is seen only as it slides out, on the way back from the search.
  const width = searchTransition.interpolate({ inputRange: [0, 1], outputRange: [0, 30] });
  return (
    <Animated.View style={[styles.row, { transform: [{ translateY }] }]}>
      <Animated.View aria-hidden style={[styles.arrow, { width }]}>
        <SearchBackButton
          color={palette.black}
          onPress={onBackButtonPressed}
          style={{ height: 1.5 * sizes.h2 }}
        />
      </Animated.View>
      <View style={s.flx_i}>
        <CategoriesSearchBar searchQuery="" onPress={openSearchMode} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: CARD_INSET,
    paddingBottom: CARD_INSET,
    borderBottomLeftRadius: CARD_RADIUS,
    borderBottomRightRadius: CARD_RADIUS,
    backgroundColor: palette.primary,
  },
  arrow: { overflow: 'hidden' },
});
