/*
 * Draws one promo event as an image the width of the window and opens its target on a tap. The tap
 * is logged first, then the event's address is opened or, failing that, its category.
 */
import { TouchableOpacity, useWindowDimensions } from 'react-native';

import { CachedImage } from '../../../platform/views/cachedImage';
import { amplitudeClient } from '../../analytics/facade';
import { getShopFeedForAuthEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { openLinkingURL } from '../../links/openUrl';
import { NavigationService } from '../../navigation/NavigationService';
import { useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';
import { HOME } from '../selectors';
import type { ShapedPromoEvent } from '../types';

interface Props {
  event: ShapedPromoEvent;
  /** Whose carousel it stands in. */
  categoryId: string;
  marginHorizontal?: number;
}

/**
 * Applied to the width less one margin: a window of 390 with a margin of 20 gives 370 × 0.35 =
 * 129.5.
 */
const HEIGHT_TO_WIDTH = 0.35;

/** One page of the carousel. */
export const PromoEvent = ({ event, categoryId, marginHorizontal = sizes.mh3 }: Props) => {
  const { width } = useWindowDimensions();
  // Decides how the category screen is addressed: by slug when the flag is on, otherwise with the
  // whole category object.
  const opensBySlug = useAppSelector(getShopFeedForAuthEnabled);
  const { id, type, url, category, title, imageUrl } = event;
  const isLoyalty = type === 'loyalty';

  const open = () => {
    // The event's own category is preferred in the log, and the carousel's id stands in when it
    // has none.
    amplitudeClient.logEventWithProps('ShopDirectory - Store - Click', {
      bannerId: id,
      type,
      context: categoryId === HOME ? 'homepage-banner' : 'category-banner',
      categoryId: category?.id ?? categoryId,
      categoryName: category?.name,
      url,
      shopUrl: url,
    });
    // An address wins over a category. With neither, the tap is logged and nothing opens.
    if (url) openLinkingURL({ url });
    else if (category) {
      NavigationService.navigate(
        'categoryScreen',
        opensBySlug ? { categorySlug: category.slug } : { selectedCategory: category },
      );
    }
  };
  // An empty title counts as missing here, so the label falls back to the loyalty text or the
  // category's name.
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
