/*
 * Draws the heart button of the shop header, which opens the favourites, and fades it out while
 * the search is in use. The fade follows `searchMode`, and a feature flag can take the button away
 * altogether. Pressing it also puts away the intro tooltip, since its advice has then been
 * followed.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, TouchableOpacity } from 'react-native';

import { getHideFavoritesIconEnabled } from '#/core/featureFlags/selectors';
import { triggerHapticFeedback } from '#/core/helpers/haptics';
import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { FavoritesHeaderIcon } from '#/core/icons/FavoritesHeaderIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { updateShowFavoritesIntroTooltip } from '../actions';

const FADE = { duration: 300, easing: Easing.inOut(Easing.ease), useNativeDriver: !isWeb };

interface Props {
  searchMode: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

export const FavoritesShopHeaderButton = ({ searchMode, onLayout }: Props) => {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector(getHideFavoritesIconEnabled);
  // The initialiser runs once, so the same value lives through all renders and a fade can carry on
  // from where it stands.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = Animated.timing(opacity, { ...FADE, toValue: searchMode ? 0 : 1 });
    fade.start();
    // If `searchMode` flips halfway, the running fade is stopped before the next one starts, so
    // the two don't pull at the same value.
    return () => fade.stop();
  }, [opacity, searchMode]);

  const openFavorites = () => {
    triggerHapticFeedback();
    dispatch(updateShowFavoritesIntroTooltip(false));
    NavigationService.navigate('favorites', { context: 'shop-header' });
  };

  // The container stays when the button is hidden, so the header keeps its height and `onLayout`
  // still reports. At opacity 0 the button would still take presses, hence `disabled` and
  // `aria-hidden`.
  return (
    <Animated.View aria-hidden={searchMode} onLayout={onLayout} style={{ height: 24, opacity }}>
      {isHidden ? null : (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('favorites.title')}
          disabled={searchMode}
          hitSlop={HIT_SLOP}
          onPress={openFavorites}
          testID="favoritesHeaderButton"
        >
          <FavoritesHeaderIcon />
        </TouchableOpacity>
      )}
    </Animated.View>
  );
};
