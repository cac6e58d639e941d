import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { SectionWithRadius } from '#/core/sharedComponents/cards/SectionWithRadius';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsCashbackEnabled } from '#/features/rewards/cashback/selectors';
import * as actions from '../actions';
import {
  getActivatedAndAvailableOffersByChannel,
  getAvailableOffersCurrentCycle,
  getOffers,
} from '../offers/selectors';
import { getIsEnrolled, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import type { LoyaltyOffer } from '../types';
import { type InStoreContext, LoyaltyOfferCarouselCard } from './LoyaltyOfferCarouselCard';

interface Props {
  screenContext: InStoreContext;
  /** Leaves out the offers of other merchants. */
  merchantId?: number;
}

const IN_STORE = ['IN_STORE'] as const;

const TITLES: Record<InStoreContext, string> = {
  'in-store': 'loyaltyV2.inStoreSection.title',
  'in-store-merchant': 'loyaltyV2.inStoreSection.subTitle',
};

const holdsAt =
  (merchantId: number) =>
  ({ merchantShopId, merchantIds }: LoyaltyOffer) =>
    merchantShopId === 0 || merchantIds.some(id => Number(id) === merchantId);

/** A grey band among white sections, with what a member can use or claim in shops. */
export const LoyaltyInStoreOffersSection = ({ screenContext, merchantId }: Props) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const { hasDoneFirstFetch } = useAppSelector(getOffers);
  const hasCashback = useAppSelector(getIsCashbackEnabled);
  const offers = useAppSelector(state => getActivatedAndAvailableOffersByChannel(state, IN_STORE));
  const availableOffersCurrentCycle = useAppSelector(getAvailableOffersCurrentCycle);
  const shown = merchantId === undefined ? offers : offers.filter(holdsAt(merchantId));

  // Who started the app by a link hasn't seen the tabs that load them.
  useEffect(() => {
    if (isEnrolled && !hasDoneFirstFetch) dispatch(actions.getOffers(isOn, screenContext));
  }, [dispatch, isEnrolled, hasDoneFirstFetch, isOn, screenContext]);

  if (!isOn || !isEnrolled || shown.length === 0) return null;
  return (
    <View style={[s.bg_gray96, s.mt3]} testID="loyaltyInStoreOffersSection">
      <SectionWithRadius radiusPosition="bottom" />
      <View style={[s.flx_row, s.aic, s.ph3, s.pt3]}>
        <NuvraIcon size={24} />
        <LMText accessibilityRole="header" style={[hasCashback ? s.f4 : s.f3, s.b, s.ml2, s.flx_i]}>
          {t(TITLES[screenContext])}
        </LMText>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[s.ph3, s.pv3, { columnGap: 12 }]}
      >
        {shown.map(offer => (
          <LoyaltyOfferCarouselCard
            key={offer.offerId}
            offer={offer}
            screenContext={screenContext}
            availableOffersCurrentCycle={availableOffersCurrentCycle}
          />
        ))}
      </ScrollView>
      <SectionWithRadius radiusPosition="top" />
    </View>
  );
};
