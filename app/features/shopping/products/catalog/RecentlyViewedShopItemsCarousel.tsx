import { getShopRecentlyViewedItemsEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getRecentlyViewedShopItems } from '#/features/shopping/search/recentlyViewedSelectors';
import { isStore } from '#/features/shopping/stores/cards/ShopItemCard';
import { ShopItemCarousel } from './ShopItemCarousel';

export const RecentlyViewedShopItemsCarousel = ({ context }: { context?: string }) => {
  const isEnabled = useAppSelector(getShopRecentlyViewedItemsEnabled);
  const viewed = useAppSelector(getRecentlyViewedShopItems);
  const isInStore = context === 'in-store';
  const items = isInStore ? viewed.filter(item => isStore(item) && item.hasLocations) : viewed;
  if (!isEnabled || items.length === 0) return null;
  return (
    <ShopItemCarousel
      shopItems={items}
      categoryName={t('search.recentlyViewed')}
      type={isInStore ? 'in-store' : 'default'}
      context="recently-viewed-carousel"
    />
  );
};
