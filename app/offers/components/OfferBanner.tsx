/*
 * Draws the top of an offer sheet in layers, where a later sibling lies over an earlier one: the
 * picture, the white panel with the discount label, then the merchant logo and share button, and
 * last the close button. It keeps no state; the offer decides which layers appear, and presses go
 * back through the two callbacks.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import { CachedImage } from '../../../platform/cachedImage';
import { LMCloseButton } from '../../sharedComponents/buttons/LMCloseButton';
import { LMShareButton } from '../../sharedComponents/buttons/LMShareButton';
import { LMText } from '../../sharedComponents/text/LMText';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { getDynamicHeight } from '../offerHelpers';
import type { OfferSheetProps } from '../types';
import { OfferMerchantLogo } from './OfferMerchantLogo';

interface Props {
  offer: OfferSheetProps;
  /**
   * Reachable only for an offer with a storeId, as the share button is drawn together with the
   * logo.
   */
  onShare: () => void;
  onClose: () => void;
}

/**
 * Read once while the module loads, because the stylesheet below is built then too.
 */
const { width } = Dimensions.get('window');

export const BANNER_HEIGHT = getDynamicHeight(196, 375);

/**
 * The picture is twice as wide as it is high: a window 390 points wide gives 390 by 195.
 */
const styles = StyleSheet.create({
  banner: { height: BANNER_HEIGHT, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  picture: { width, height: width / 2 },
  share: { top: 20, right: 50 },
  close: { top: 20, right: 10 },
  closeButton: { width: 32, height: 32, borderRadius: 12 },
  // One point over the edge, or a line of the picture shows below it.
  panel: { bottom: -1, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
});

export const OfferBanner = ({ offer, onShare, onClose }: Props) => {
  // An empty bannerImage also falls through to mainImage, which `??` would not do. With neither,
  // no image is drawn and the gray background shows.
  const uri = offer.bannerImage || offer.mainImage;
  return (
    <View style={[s.of_hidden, s.bg_gray90, styles.banner]}>
      {uri ? <CachedImage source={{ uri }} resizeMode="cover" style={styles.picture} /> : null}
      <View style={[s.absolute, s.w_100, s.bg_white, s.ph3, s.pt3, s.pb1, styles.panel]}>
        <View style={[s.asfs, s.bg_gray96, s.br2, s.ph2, s.pv1]}>
          <LMText
            I18nId={
              offer.offerCouponCode
                ? 'stores.affiliateOffers.discountCode'
                : 'stores.affiliateOffers.discount'
            }
            semibold
            style={s.f7}
          />
        </View>
      </View>
      {offer.storeId ? (
        <>
          <OfferMerchantLogo
            offerMerchantShopId={Number(offer.merchantId)}
            offerMerchantLogoUrl={offer.logo ?? ''}
            offerMerchantName={offer.storeName ?? ''}
          />
          <LMShareButton onPress={onShare} style={[s.absolute, styles.share]} />
        </>
      ) : null}
      <LMCloseButton
        type="thicker"
        small
        color={palette.black}
        onPress={onClose}
        style={styles.close}
        buttonStyle={[s.bg_gray96, s.aic, s.jcc, styles.closeButton]}
      />
    </View>
  );
};
