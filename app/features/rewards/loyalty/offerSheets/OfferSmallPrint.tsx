import { View } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LoyaltyOfferTermsAndConditions } from '../joining/LoyaltyOfferTermsAndConditions';
import { LoyaltyOptInTerms } from '../joining/LoyaltyOptInTerms';
import { getIsEnrolled } from '../selectors';
import type { LoyaltyOffer } from '../types';

interface Props {
  offer: LoyaltyOffer;
  /** Whether the program's terms slide in. */
  enableAnimation?: boolean;
}

/** The offer's terms, after those that who joins agrees to. */
export const OfferSmallPrint = ({ offer, enableAnimation }: Props) => (
  <View style={s.mt3}>
    {useAppSelector(getIsEnrolled) ? null : (
      <LoyaltyOptInTerms
        color={palette.gray60}
        enableAnimation={enableAnimation}
        textStyle={s.tl}
        style={s.mb1}
      />
    )}
    <LoyaltyOfferTermsAndConditions offer={offer} />
  </View>
);
