import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import * as actions from '../actions';
import { getIsEnrolled, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import { getOffers } from './selectors';
import { useViewedOffers } from './useViewedOffers';

const SHOW_ALL = 'Loyalty - Available offers Show All button - Pressed';

/** What the carousels of offers to claim have in common. */
export const useOffersCarousel = (screenContext: string, viewedEvent: string) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const isEnrolled = useAppSelector(getIsEnrolled);
  const { isFetching, errorMessage } = useAppSelector(getOffers);
  const { viewed, listProps } = useViewedOffers();

  const getEventProps = () => ({
    isEnrolled,
    screenContext,
    ...viewed.current,
    viewedOffersQuantity: viewed.current.viewedOffersIds.length,
  });
  const logViewed = useEffectEvent(() =>
    amplitudeClient.logEventWithProps(viewedEvent, getEventProps()),
  );
  useEffect(() => navigation.addListener('blur', () => logViewed()), [navigation]);

  return {
    isOn,
    isFetching,
    hasFailed: !!errorMessage,
    onRetry: () => dispatch(actions.getOffers(isOn)),
    viewed,
    listProps,
    /** `doAfterJoining` takes who isn't a member yet on from the opt-in sheet. */
    showAll: (doAfterJoining?: () => void) => {
      amplitudeClient.logEventWithProps(SHOW_ALL, getEventProps());
      if (isEnrolled) {
        NavigationService.navigate('loyaltyAvailableOffers');
        return;
      }
      NavigationService.navigate('loyaltyOptInBottomSheet', {
        logParams: { currentScreen: screenContext, triggerContext: 'Available offers carousel' },
        doAfterClosing: doAfterJoining,
      });
    },
  };
};
