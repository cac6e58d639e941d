import { t } from '#/core/i18n/I18n';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { ClockIcon } from '#/core/icons/ClockIcon';
import { OfferBadgeIcon } from '#/core/icons/OfferBadgeIcon';
import { ShopIcon } from '#/core/icons/ShopIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { ConditionRow } from '#/features/shopping/offers/components/ConditionRow';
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
