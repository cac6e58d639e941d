import { View } from 'react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { formatOfferEnd } from '#/features/shopping/offers/offerEnd';
import type { LoyaltyOffer } from '../types';

interface Props {
  offers: LoyaltyOffer[];
  outcome: 'redeemed' | 'expired';
}

/** Offers that were used, or that have lapsed. */
export const PastOffers = ({ offers, outcome }: Props) =>
  offers.map(({ offerId, merchantName, description, redemptionDate, expirationDate }) => {
    const date = outcome === 'redeemed' ? redemptionDate : expirationDate;
    const label = t(`loyaltyV2.activeOffersScreen.${outcome}`);
    return (
      <View key={offerId} style={[s.mh3, s.mv2]}>
        <LMText numberOfLines={1} style={[s.f5, s.b, s.gray50]}>
          {merchantName}
        </LMText>
        <View style={[s.flx_row, s.jcsb]}>
          <LMText numberOfLines={1} style={[s.f6, s.gray50, s.flx_i, s.mr3]}>
            {description}
          </LMText>
          <LMText style={[s.f6, s.b, s.gray50]}>
            {date ? `${label} ${formatOfferEnd(dayjs(date))}` : label}
          </LMText>
        </View>
      </View>
    );
  });
