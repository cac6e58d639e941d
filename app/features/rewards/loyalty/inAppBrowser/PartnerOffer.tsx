import type { ReactNode } from 'react';
import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { LoyaltyOfferTermsAndConditions } from '../joining/LoyaltyOfferTermsAndConditions';
import { AffiliateOfferContent } from '../offerSheets/AffiliateOfferContent';
import { OfferHeading } from '../offerSheets/OfferHeading';
import type { LoyaltyOffer } from '../types';

/** A partner's discount. The children stand before the small print. */
export const PartnerOffer = ({
  offer,
  children,
}: {
  offer: LoyaltyOffer;
  children?: ReactNode;
}) => (
  <>
    <OfferHeading offer={offer} />
    <AffiliateOfferContent offer={offer} screenContext="in-store" />
    {children}
    <View style={s.mt3}>
      <LoyaltyOfferTermsAndConditions offer={offer} />
    </View>
    <LMText
      I18nId="stores.commissionLabel"
      interpolationValues={{ appName: settings.appName }}
      style={[s.f8, s.gray50]}
    />
  </>
);
