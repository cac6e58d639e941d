import { useEffect } from 'react';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { goBackOnce } from '#/core/navigation/goBackOnce';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { activateOfferRoutine, getCashbackOfferRoutine } from '../actions';
import { OfferDetail } from '../components/OfferDetail';
import { getCashbackOfferById } from '../selectors';

interface Props extends Pick<ScreenProps, 'navigation'> {
  offerId: string;
  merchantId: string;
  logParams?: { context?: string; offerSize?: string; merchantName?: string };
}

const openCheckout = () => NavigationService.navigate('lumoraCardInStoreCheckout');

const Offer = ({ navigation, offerId, merchantId, logParams }: Props) => {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(getCashbackOfferById(offerId));
  const isFetching = useIsLoading(getCashbackOfferRoutine.REQUEST);
  const isActivating = useIsLoading(activateOfferRoutine.REQUEST, true);
  const hasFailed = !isFetching && !offer;

  useEffect(() => {
    dispatch(getCashbackOfferRoutine.request({ merchantId, offerId }));
  }, [dispatch, merchantId, offerId]);

  useEffect(() => {
    if (hasFailed) goBackOnce(navigation);
  }, [hasFailed, navigation]);

  const [activate] = useActOnce(() => {
    amplitudeClient.logEvent(analyticsEventNames.OFFER_DETAILS_ACTIVATE_CLICK);
    dispatch(activateOfferRoutine.request(merchantId, offerId));
  }, isActivating);

  if (hasFailed) return null;
  if (!offer) return <LMLoadingContainer isLoading style={s.bg_white} />;
  return (
    <OfferDetail
      context={logParams?.context}
      isActivating={isActivating}
      isFetching={isFetching}
      merchantId={merchantId}
      offer={offer}
      onPressActivateButton={activate}
      onPressCloseButton={() => goBackOnce(navigation)}
      onPressPayButton={openCheckout}
    />
  );
};

/** A link may bring another offer to the open screen. */
export const OfferDetailScreen = (props: Props) => <Offer key={props.offerId} {...props} />;
