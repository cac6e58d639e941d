/*
 * Draws the share button and the favourite heart in the storefront's header. Both sit on rounded
 * squares that turn from white to gray with a value owned by the parent. Sharing is handed to
 * `handleStorefrontsShare`, and a press on the heart is logged and then dispatched as an added or
 * removed favourite. Guests get no heart.
 */
import { type ReactNode, useRef } from 'react';
import { Animated, Pressable, View, type ViewStyle } from 'react-native';

import { getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMShareButton } from '#/core/sharedComponents/buttons/LMShareButton';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { addFavoriteRequest, removeFavoriteRequest } from '#/features/shopping/favorites/actions';
import { SHOP_FAVORITE } from '#/features/shopping/favorites/constants';
import { storeAddedToast } from '#/features/shopping/favorites/favoriteAddedToasts';
import { FavoriteHeartButton } from '#/features/shopping/favorites/hearts/FavoriteHeartButton';
import { FillStyle } from '#/features/shopping/favorites/hearts/FillStyle';
import { handleStorefrontsShare } from '../handleStorefrontsShare';
import { logStorefrontFavoriteEvent } from '../storefrontAnalytics';
import type { StorefrontAnalytics, StorefrontStore } from '../types';

/** From 0, white, to 1, gray. */
type Shade = Animated.AnimatedInterpolation<number>;

interface Props {
  store: StorefrontStore;
  analytics: StorefrontAnalytics;
  shade: Shade;
}

/**
 * Shared by the background, the gray layer and the heart's pressable, so that the layer covers its
 * square exactly and the whole 32 by 32 takes the press.
 */
const square: ViewStyle = { width: 32, height: 32, borderRadius: 12 };
const gray: ViewStyle = { backgroundColor: 'rgba(240, 240, 240, 1)' };

/**
 * The gray lies over the white and beneath the children. Animating its opacity alone changes the
 * shade without fading the icon.
 */
const Rounded = ({ shade, children }: { shade: Shade; children: ReactNode }) => (
  <View style={[s.ml2, s.bg_white, square]}>
    <Animated.View style={[s.absolute, square, gray, { opacity: shade }]} />
    {children}
  </View>
);

export const HeaderButtons = ({ store, analytics, shade }: Props) => {
  const dispatch = useAppDispatch();
  const isRedesigned = useAppSelector(getStoreCardRedesignV2);
  const isGuest = useAppSelector(getIsGuest);
  const isFavorite = Boolean(store.favorite);

  // Making the link takes a while and shows nothing, which invites a second press.
  const isSharing = useRef(false);
  const share = async () => {
    // A ref changes at once, while state would change with the next render and let a quick second
    // press through.
    if (isSharing.current) return;
    isSharing.current = true;
    await handleStorefrontsShare(store, analytics);
    // Reached after a failed share too, because `handleStorefrontsShare` catches its errors. If it
    // let them out, the button would stay blocked.
    isSharing.current = false;
  };

  const onFavoritePressed = () => {
    // Logs the state that the press leads to: true when the store is being added.
    logStorefrontFavoriteEvent(store, !isFavorite, analytics);
    // Removing takes the favourite itself and adding takes the store, so the choice rests on the
    // record and not on the boolean.
    dispatch(
      store.favorite
        ? removeFavoriteRequest(store.favorite)
        : addFavoriteRequest(store, SHOP_FAVORITE, storeAddedToast()),
    );
  };
  // The pressable around the heart takes the touch and speaks for it. The heart inside is just a
  // picture: disabled, hidden from screen readers and not a target for touches, so it can't take
  // the press or be read out twice.
  return (
    <>
      <Rounded shade={shade}>
        <LMShareButton
          onPress={() => void share()}
          style={[s.bg_transparent, { paddingBottom: 6 }]}
        />
      </Rounded>
      {isGuest ? null : (
        <Rounded shade={shade}>
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel={t('favorites.labels.heart')}
            aria-checked={isFavorite}
            onPress={onFavoritePressed}
            style={[s.aic, s.jcc, square]}
            testID="storefrontFavorite"
          >
            <View aria-hidden pointerEvents="none">
              <FavoriteHeartButton
                disabled
                favorite={isFavorite}
                fillStyle={FillStyle.Hollow}
                showBackgroundOverlay={false}
                size={isFavorite && isRedesigned ? 24 : 16}
              />
            </View>
          </Pressable>
        </Rounded>
      )}
    </>
  );
};
