import { t } from '#/core/i18n/I18n';
import { LMShareButton } from '#/core/sharedComponents/buttons/LMShareButton';
import type { OfferSheetProps } from '../types';
import { OfferHero } from './OfferHero';
import { OfferMerchantLogo } from './OfferMerchantLogo';

interface Props {
  offer: OfferSheetProps;
  onShare: () => void;
  onClose: () => void;
}

export const OfferBanner = ({ offer, onShare, onClose }: Props) => {
  const uri = offer.bannerImage || offer.mainImage;
  const kind = offer.offerCouponCode ? 'discountCode' : 'discount';
  return (
    <OfferHero
      picture={uri ? { uri } : undefined}
      chipText={t(`stores.affiliateOffers.${kind}`)}
      logo={
        offer.storeId ? (
          <OfferMerchantLogo
            offerMerchantShopId={Number(offer.merchantId)}
            offerMerchantLogoUrl={offer.logo ?? ''}
            offerMerchantName={offer.storeName ?? ''}
          />
        ) : null
      }
      shareButton={offer.storeId ? <LMShareButton onPress={onShare} /> : null}
      onClose={onClose}
    />
  );
};
