import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { showToast } from '#/core/sharedComponents/toast/actions';

export const storeAddedToast = () =>
  showToast({ type: 'DEFAULT', content: t('favorites.wishlists.favoriteStoreAdded') });

/** For a product, or a page that is kept as one. */
export const productAddedToast = (
  id: string | number,
  favorite: RouteParams['addFavoriteToWishlistBottomSheet'],
) =>
  showToast({
    // Without an id of its own, the toast of the product before would count as this one.
    id: `favoriteProductAdded-${id}`,
    type: 'DEFAULT',
    content: t('favorites.wishlists.favoriteProductAdded'),
    ctaText: t('favorites.wishlists.addToList'),
    onCtaPress: () => {
      amplitudeClient.logEvent('Favorite - Add to list - Click');
      NavigationService.navigate('addFavoriteToWishlistBottomSheet', favorite);
    },
  });
