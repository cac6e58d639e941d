import { type Ref, useEffect } from 'react';
import { View } from 'react-native';

import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getOffers } from '../actions';
import {
  getAffiliateOffersEnabled,
  getLoyaltyV2FeaturedOffersEnabled,
  getPointsToNextOffer,
} from '../selectors';
import { StackableOffersCarousel } from '../stacking/StackableOffersCarousel';
import { LoyaltyActiveOffersSection } from './LoyaltyActiveOffersSection';
import { LoyaltyActiveOffersSectionV2 } from './LoyaltyActiveOffersSectionV2';
import {
  LoyaltyAvailableOffersCarousel,
  LoyaltyNuvraOffersCarousel,
} from './LoyaltyAvailableOffersCarousel';
import { LoyaltyClaimableOffersCarousel } from './LoyaltyClaimableOffersCarousel';
import { getNumberOfOffersToActivate } from './offerTexts';
import { getAvailableOffersCurrentCycle, getHasClaimableOffers } from './selectors';

interface Props {
  screenContext: string;
  /** To the carousel of offers to claim. */
  carouselRef?: Ref<View>;
}

/** Locked until enough points are earned. */
const NuvraOffers = ({ screenContext }: { screenContext: string }) => {
  const offersCount = useAppSelector(getAvailableOffersCurrentCycle);
  const points = useAppSelector(getPointsToNextOffer);
  const areKnown = useAppSelector(
    ({ loyalty }) => loyalty.offers.hasDoneFirstFetch && loyalty.status.hasDoneFirstFetch,
  );
  if (offersCount === 0 && !areKnown) {
    const title = t('loyaltyV2.activeOffersScreen.nuvraOffersFilter');
    return <LoyaltyNuvraOffersCarousel screenContext={screenContext} title={title} />;
  }
  const state = offersCount > 0 ? 'unlocked' : 'locked';
  return (
    <LoyaltyNuvraOffersCarousel
      screenContext={screenContext}
      title={t(`loyaltyV2.nuvraOffers.${state}`)}
      subTitle={t(`loyaltyV2.nuvraOffers.${state}Subtitle`, { offersCount, points })}
    />
  );
};

const FeaturedOffers = ({ screenContext }: { screenContext: string }) => {
  const offersCount = useAppSelector(getAvailableOffersCurrentCycle);
  return (
    <LoyaltyAvailableOffersCarousel
      screenContext={screenContext}
      title={t('loyaltyV2.featuredOffers.title')}
      subTitle={
        offersCount > 0
          ? getNumberOfOffersToActivate(offersCount)
          : t('loyaltyV2.featuredOffers.subTitle')
      }
    />
  );
};

const ActiveOffers = ({ screenContext }: { screenContext: string }) =>
  useAppSelector(getAffiliateOffersEnabled) ? (
    <LoyaltyActiveOffersSectionV2
      screenContext={screenContext}
      title={t('loyaltyV2.activeOffersSection.titleV2')}
    />
  ) : (
    <LoyaltyActiveOffersSection
      screenContext={screenContext}
      title={t('loyaltyV2.activeOffersSection.title')}
    />
  );

/** The program's offers: those claimed, and those to claim. */
export const LoyaltyOfferSections = ({ screenContext, carouselRef }: Props) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const hasAffiliateOffers = useAppSelector(getAffiliateOffersEnabled);
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const hasClaimableOffers = useAppSelector(getHasClaimableOffers);

  // Not each carousel for itself: the answer decides which of them shows.
  useEffect(() => {
    dispatch(getOffers(isOn, screenContext));
  }, [dispatch, isOn, screenContext]);

  if (!hasAffiliateOffers && !areFreeOffersOn) {
    return (
      <>
        <View ref={carouselRef}>
          <FeaturedOffers screenContext={screenContext} />
        </View>
        <ActiveOffers screenContext={screenContext} />
      </>
    );
  }
  const Offers =
    areFreeOffersOn && hasClaimableOffers ? LoyaltyClaimableOffersCarousel : NuvraOffers;
  return (
    <>
      <ActiveOffers screenContext={screenContext} />
      {hasAffiliateOffers ? <StackableOffersCarousel /> : null}
      <View ref={carouselRef}>
        <Offers screenContext={screenContext} />
      </View>
    </>
  );
};
