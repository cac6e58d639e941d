import { ScrollView } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { LoyaltyActivatedOfferCard } from '../offers/LoyaltyActivatedOfferCard';
import { LoyaltyActivatedOfferCardLoading } from '../offers/LoyaltyActivatedOfferCardLoading';
import {
  getActivatedOffers,
  getExpiredOffers,
  getOffers,
  getRedeemedOffers,
} from '../offers/selectors';
import { getIsEnrolled } from '../selectors';
import { LoyaltyTotalOfferDiscount } from './LoyaltyTotalOfferDiscount';
import { OffersPage } from './OffersPage';
import { PastOffers } from './PastOffers';

const Terms = () => (
  <LMText
    I18nId="loyaltyV2.activeOffersScreen.terms.copy1"
    style={[s.f7, s.gray50, s.tc, s.ph3, s.mt4]}
  >
    <InlineLink
      I18nId="loyaltyV2.activeOffersScreen.terms.link"
      onPress={() => NavigationService.navigate('loyaltyTermsWebView')}
      style={[s.f7, s.gray50]}
    />
    <LMText I18nId="loyaltyV2.activeOffersScreen.terms.copy2" style={[s.f7, s.gray50]} />
  </LMText>
);

/** The first design: the claimed offers, what they have saved, and the past ones. */
export const ActiveOffersV1 = ({ onBack }: { onBack: () => void }) => {
  const { isFetching, availableOffersCurrentCycle } = useAppSelector(getOffers);
  const activated = useAppSelector(getActivatedOffers);
  const redeemed = useAppSelector(getRedeemedOffers);
  const expired = useAppSelector(getExpiredOffers);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const isBritish = useAppSelector(getCountryCode) === 'GB';
  const hasPastOffers = redeemed.length + expired.length > 0;
  return (
    <OffersPage onBack={onBack}>
      <ScrollView contentContainerStyle={s.pb4}>
        <LMTitleText I18nId="loyaltyV2.activeOffersScreen.activeTitle" style={[s.ph3, s.mb2]} />
        {isFetching ? (
          <>
            <LoyaltyActivatedOfferCardLoading />
            <LoyaltyActivatedOfferCardLoading />
            <LoyaltyActivatedOfferCardLoading />
          </>
        ) : (
          <>
            <LoyaltyTotalOfferDiscount
              hasActivatedOffers={activated.length > 0}
              hasPastOffers={hasPastOffers}
            />
            {activated.map((offer, position) => (
              <LoyaltyActivatedOfferCard
                key={offer.offerId}
                offer={offer}
                position={position}
                screenContext="activeOffers"
                isEnrolled={isEnrolled}
                availableOffersCurrentCycle={availableOffersCurrentCycle}
              />
            ))}
          </>
        )}
        {hasPastOffers ? (
          <>
            <LMText
              I18nId="loyaltyV2.activeOffersScreen.pastOffersTitle"
              accessibilityRole="header"
              style={[s.f3, s.b, s.ph3, s.mt4, s.mb2]}
            />
            <PastOffers offers={redeemed} outcome="redeemed" />
            <PastOffers offers={expired} outcome="expired" />
          </>
        ) : null}
        {isBritish ? <Terms /> : null}
      </ScrollView>
    </OffersPage>
  );
};
