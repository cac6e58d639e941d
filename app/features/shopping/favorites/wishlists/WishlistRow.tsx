import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { formatAmount } from '#/core/i18n/money';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { FavoritesEmptyIllustration } from '#/core/icons/FavoritesEmptyIllustration';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { Wishlist } from '../types';
import { openWishlist } from './openWishlist';

interface Props {
  item: Wishlist;
  /** In place of opening the list. */
  onPress?: (wishlist: Wishlist) => void;
}

export const WishlistRow = ({ item, onPress }: Props) => {
  const { id, isDefault, count, totalPrice } = item;
  const listName = isDefault ? t('favorites.wishlists.defaultProductListName') : (item.name ?? '');
  const summary = [
    count === 1
      ? t('favorites.wishlists.itemCountSingular')
      : t('favorites.wishlists.itemCountPlural', { count }),
    t('favorites.wishlists.totalPrice', { price: formatAmount(totalPrice) }),
  ].join(' · ');

  const open = () => {
    openWishlist({ listName, listId: id, isDefault });
    amplitudeClient.logEventWithProps('Favorite - List - Click', {
      listName,
      listTotalBalance: totalPrice,
      numberProducts: count,
    });
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress ? () => onPress(item) : open}
      style={[s.flx_row, s.aic, styles.row]}
    >
      <View aria-hidden style={[s.aic, s.jcc, s.bg_gray96, styles.tile]}>
        {/* A phone has a font for the bag; a browser's machine may lack one. */}
        {isWeb ? (
          <FavoritesEmptyIllustration style={s.w_90} />
        ) : (
          <LMText I18nId="favorites.wishlists.shoppingBag" style={s.f3} />
        )}
      </View>
      <View style={[s.flx_i, s.mh3]}>
        <LMText numberOfLines={2} style={s.b}>
          {listName}
        </LMText>
        <LMText style={[s.f6, s.gray40, s.mt1]}>{summary}</LMText>
      </View>
      <ChevronIconThin size={16} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { paddingVertical: 12 },
  tile: { width: 64, height: 64, borderRadius: 12 },
});
