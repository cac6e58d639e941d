import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import * as actions from '../actions';
import { getIsEnrolled, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import { EmptyOffersSection } from './EmptyOffersSection';
import { LoyaltySectionHeader } from './LoyaltySectionHeader';
import { OffersRow } from './OffersRow';
import { getUserOffersCountText } from './offerTexts';
import { getActiveOffersIncludingAffiliate, getNuvraAffiliateOffers, getOffers } from './selectors';
import { showAllActiveOffers } from './showAllActiveOffers';
import { useViewedOffers } from './useViewedOffers';

interface Props {
  title: string;
  screenContext: string;
  style?: StyleProp<ViewStyle>;
}

/** The claimed offers, and the discount codes, which need no claim. */
export const LoyaltyActiveOffersSectionV2 = ({ title, screenContext, style }: Props) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const offers = useAppSelector(getActiveOffersIncludingAffiliate);
  const own = useAppSelector(getOffers);
  const affiliate = useAppSelector(getNuvraAffiliateOffers);
  const { viewed, listProps } = useViewedOffers();
  const isFetching = own.isFetching || affiliate.isFetching;
  const hasFailed = !!(own.errorMessage || affiliate.errorMessage);

  useEffect(() => {
    dispatch(actions.getNuvraAffiliateOffers(true));
  }, [dispatch]);

  useWhileFocused(() => {
    if (!isOn) return;
    amplitudeClient.logEventWithProps('Loyalty - Active offers carousel - Viewed', {
      isEnrolled,
      screenContext,
      ...viewed.current,
      containsAffiliateOffers: offers.some(({ isAffiliateOffer }) => isAffiliateOffer),
    });
  }, isOn);

  const retry = () => {
    dispatch(actions.getOffers(isOn));
    if (affiliate.errorMessage) dispatch(actions.getNuvraAffiliateOffers(true));
  };

  const isNeeded = screenContext !== 'shopTab' || offers.length > 0 || isFetching;
  if (!isOn || !isNeeded) return null;
  return (
    <View style={[s.mt3, style]}>
      <LoyaltySectionHeader
        title={title}
        subTitle={isFetching || hasFailed ? '' : getUserOffersCountText(offers.length)}
        disableButton={isFetching || hasFailed}
        onPress={() => showAllActiveOffers(isEnrolled, screenContext)}
      />
      <OffersRow
        {...{ offers, isFetching, hasFailed, screenContext, viewed, listProps }}
        onRetry={retry}
        empty={
          <View style={[s.aic, s.mt2]}>
            <EmptyOffersSection />
          </View>
        }
      />
    </View>
  );
};
