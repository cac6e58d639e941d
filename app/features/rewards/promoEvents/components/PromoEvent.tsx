/*
 * Draws one banner as wide as the window and opens its link or its category when pressed. The
 * press is logged first, with the carousel it came from, so it is recorded even if nothing opens.
 */
import { TouchableOpacity, useWindowDimensions } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getShopFeedForAuthEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { CachedImage } from '#/platform/views/cachedImage';
import { HOME } from '../selectors';
import type { ShapedPromoEvent } from '../types';

interface Props {
  event: ShapedPromoEvent;
  /** Whose carousel it stands in. */
  categoryId: string;
  marginHorizontal?: number;
}

/**
 * With a window 375 wide and a margin of 15, the height is (375 - 15) * 0.35 = 126.
 */
const HEIGHT_TO_WIDTH = 0.35;

/** One page of the carousel. */
export const PromoEvent = ({ event, categoryId, marginHorizontal = sizes.mh3 }: Props) => {
  const { width } = useWindowDimensions();
  const opensBySlug = useAppSelector(getShopFeedForAuthEnabled);
  const { id, type, url, category, title, imageUrl } = event;
  const isLoyalty = type === 'loyalty';

  const open = () => {
    // The banner's own category goes before the carousel's: a banner of category 9 that is pressed
    // in the home carousel is logged with '9', and only the context tells of the homepage.
    amplitudeClient.logEventWithProps('ShopDirectory - Store - Click', {
      bannerId: id,
      type,
      context: categoryId === HOME ? 'homepage-banner' : 'category-banner',
      categoryId: category?.id ?? categoryId,
      categoryName: category?.name,
      url,
      shopUrl: url,
    });
    // A link wins over a category. With neither, the press does nothing more.
    if (url) openLinkingURL({ url });
    else if (category) {
      // The flag decides how the screen learns of its category: by slug, or as the whole object.
      NavigationService.navigate(
        'categoryScreen',
        opensBySlug ? { categorySlug: category.slug } : { selectedCategory: category },
      );
    }
  };
  // The label falls back from the title to the loyalty text or the category's name. It uses ||, so
  // an empty title falls through as well.
  return (
    <TouchableOpacity
      accessibilityLabel={title || (isLoyalty ? t('consumer.profileTab.loyalty') : category?.name)}
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={open}
      style={{
        width,
        height: (width - marginHorizontal) * HEIGHT_TO_WIDTH,
        paddingHorizontal: marginHorizontal,
      }}
      testID="promoEvent"
    >
      <CachedImage source={{ uri: imageUrl ?? undefined }} style={[s.flx_i, s.br4]} />
    </TouchableOpacity>
  );
};
