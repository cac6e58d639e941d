import { type StyleProp, View, type ViewStyle } from 'react-native';

import { addProtocolIfNotPresent } from '#/core/helpers/url';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { PromoWalletCoupon } from '#/features/account/consumer/types';
import { CachedImage } from '#/platform/views/cachedImage';
import { getCouponImageSource } from '../couponImages';

interface Props {
  coupon: PromoWalletCoupon;
  /** Draws a merchant's logo in black. */
  isPlain?: boolean;
  style?: StyleProp<ViewStyle>;
}

const TILE_SIZE = 64;

const tile: ViewStyle = { width: TILE_SIZE, height: TILE_SIZE };
const logo = { width: 0.8 * TILE_SIZE, height: 0.8 * TILE_SIZE };

/** The merchant's logo, or the drawing of the coupon's kind, on a tile. */
export const CouponPicture = ({ coupon, isPlain = false, style }: Props) => {
  const { Drawing, share } = getCouponImageSource(coupon);
  const logoUrl = coupon.conditions.allowedMerchant?.logoUrl;
  return (
    <View aria-hidden style={[s.aic, s.jcc, s.br4, tile, style]}>
      {logoUrl ? (
        <CachedImage
          source={{ uri: addProtocolIfNotPresent(logoUrl) }}
          resizeMode="contain"
          tintColor={isPlain ? palette.black : undefined}
          style={logo}
        />
      ) : (
        <Drawing size={share * TILE_SIZE} />
      )}
    </View>
  );
};
