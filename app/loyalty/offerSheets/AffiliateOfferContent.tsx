import { getCountryCode } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { formatNumberAsMoney } from '../../i18n/money';
import { ClockIcon } from '../../icons/ClockIcon';
import { OfferBadgeIcon } from '../../icons/OfferBadgeIcon';
import { ShopIcon } from '../../icons/ShopIcon';
import { ConditionRow } from '../../offers/components/ConditionRow';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMMarkupText } from '../../sharedComponents/text/LMMarkupText';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { getTimeRemainingText } from '../offers/offerTexts';
import { getAffiliateOffersEnabled } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { useCopyCouponCode } from './useCopyCouponCode';

interface Props {
  offer: LoyaltyOffer;
  screenContext: string;
}

const CouponCode = ({ offer, screenContext }: Props) => {
  const copy = useCopyCouponCode(offer, screenContext);
  return (
    <ConditionRow
      icon={<OfferBadgeIcon size={15} />}
      button={
        <LMButton
          I18nId="loyaltyV2.offers.affiliateOffers.copy"
          type="primary-dark"
          small
          semiRounded
          onPress={copy}
          style={[s.ph3, s.ml2]}
        />
      }
    >
      <LMText I18nId="loyaltyV2.activeOffersSection.discountCodeTitle" style={[s.f6, s.gray50]} />
      <LMText selectable style={[s.f5, s.b]}>
        {offer.couponCode}
      </LMText>
    </ConditionRow>
  );
};

/** What to know of a partner's discount: its code, its end and its limits. */
export const AffiliateOfferContent = ({ offer, screenContext }: Props) => {
  const isOnlineWording = useAppSelector(getAffiliateOffersEnabled);
  const country = useAppSelector(getCountryCode);
  const timeText = getTimeRemainingText(offer.endDate, isOnlineWording);
  return (
    <>
      {offer.couponCode ? <CouponCode offer={offer} screenContext={screenContext} /> : null}
      {timeText ? (
        <ConditionRow icon={<ClockIcon size={16} />}>
          <LMMarkupText style={s.f5}>{timeText}</LMMarkupText>
        </ConditionRow>
      ) : null}
      <ConditionRow icon={<ShopIcon size={16} />}>
        {offer.minPurchase ? (
          <LMMarkupText style={s.f5}>
            {t('loyaltyV2.activeOffersSection.minimumPurchase', {
              minPurchase: formatNumberAsMoney(offer.minPurchase, country, true),
            })}
          </LMMarkupText>
        ) : null}
        <LMMarkupText style={s.f5}>
          {t('loyaltyV2.activeOffersSection.offerLimitDisclaimer')}
        </LMMarkupText>
      </ConditionRow>
    </>
  );
};
