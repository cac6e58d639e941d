import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { formatNumber } from '#/core/i18n/money';
import { ClockIcon } from '#/core/icons/ClockIcon';
import { DollarCircleIcon } from '#/core/icons/DollarCircleIcon';
import { LocationIcon } from '#/core/icons/LocationIcon';
import { PhoneIcon } from '#/core/icons/PhoneIcon';
import { StarIcon } from '#/core/icons/StarIcon';
import type { ListContent } from '#/core/sharedComponents/cards/ListContent';
import { PriceIndicator } from '#/core/sharedComponents/charts/PriceIndicator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getLocationPlaceDetails } from '#/features/inStore/locations/selectors';
import type { LocationRecord } from '#/features/inStore/locations/types';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { recordError } from '#/platform/measuring/crashLog';
import { openURL } from '#/platform/system/linking';
import { getIsLumoraCardAdded } from '../../selectors';
import { getOpeningTimesDescription } from './getOpeningTimesDescription';
import { distanceAwayOf, shortAddressOf } from './locationTexts';
import type { OnLocationPressed } from './types';
import { useServicesMode } from './useServicesMode';

export interface Place {
  name: string;
  /** The store's. */
  id: string;
  location?: LocationRecord;
  onLocationPressed: OnLocationPressed;
  hasServices?: boolean;
}

const SHOP_ROWS = ['location', 'openingTimes', 'phone'] as const;
const SERVICES_ROWS = ['rating', 'priceLevel', 'openingTimes', 'location', 'phone'] as const;

type Rows = Record<(typeof SERVICES_ROWS)[number], ComponentProps<typeof ListContent> | false>;

const LOWEST_RATING_SHOWN = 3;
const ICON_SIZE = 24;

const PriceLevel = ({ level }: { level: number }) => (
  <View style={[s.flx_row, s.aic]}>
    <PriceIndicator countryCode={useAppSelector(getCountryCode) ?? ''} maxPrice={4} value={level} />
    <LMText I18nId={`POS.card.inStore.merchant.priceLevel.${level}`} style={[s.f7, s.ml1]} />
  </View>
);

const dial = (phoneNumber: string) =>
  void openURL(`tel:${phoneNumber.replace(/[\s()]/g, '')}`).catch(recordError);

/** What is known of a location, in the order in which it shows. */
export const usePlaceRows = ({ name, id, location, onLocationPressed, hasServices }: Place) => {
  const isCardAdded = useAppSelector(getIsLumoraCardAdded);
  const isServicesMode = useServicesMode(hasServices);
  const details = useAppSelector(state => location && getLocationPlaceDetails(state)[location.id]);
  const { openNow, openPeriods, phoneNumber, googleMapUrl, priceLevel } = details ?? {};
  const { rating = 0, userRatingsTotal } = details ?? {};
  const isOpenStatusKnown = typeof openNow === 'boolean';

  const pressLocation = () =>
    onLocationPressed(location?.latitude, location?.longitude, name, location?.fullAddress);
  const openListing = () => {
    if (googleMapUrl) openLinkingURL({ url: googleMapUrl, forceExternalBrowser: true });
    else pressLocation();
  };
  const pressOpenHours = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.OPEN_HOURS_STORE_CLICK, {
      merchantName: name,
      merchantID: id,
      fullAddress: location?.fullAddress,
      isInStoreSetup: isCardAdded ? 'yes' : 'no',
    });
    openListing();
  };

  const rows: Rows = {
    rating: rating >= LOWEST_RATING_SHOWN &&
      !!userRatingsTotal && {
        title: t('POS.card.inStore.merchant.ratingAndReviews'),
        description: t('POS.card.inStore.merchant.rating', {
          rating: formatNumber(rating),
          ratingsTotal: formatNumber(userRatingsTotal),
        }),
        leftIcon: <StarIcon size={ICON_SIZE} />,
        onPress: openListing,
      },
    priceLevel: !!priceLevel && {
      title: t('POS.card.inStore.merchant.priceLevel.title'),
      descriptionContent: <PriceLevel level={priceLevel} />,
      leftIcon: <DollarCircleIcon size={ICON_SIZE} />,
      onPress: openListing,
    },
    openingTimes: isOpenStatusKnown && {
      title: t('POS.card.inStore.merchant.openingTimes'),
      description: getOpeningTimesDescription(openNow, openPeriods),
      leftIcon: <ClockIcon size={ICON_SIZE} />,
      onPress: pressOpenHours,
    },
    location: !!location?.fullAddress && {
      title: t('POS.card.inStore.merchant.location'),
      subTitle: distanceAwayOf(location),
      description: shortAddressOf(location),
      leftIcon: <LocationIcon size={ICON_SIZE} />,
      onPress: pressLocation,
    },
    phone: !!phoneNumber && {
      title: t('POS.card.inStore.merchant.phone'),
      description: phoneNumber,
      leftIcon: <PhoneIcon size={ICON_SIZE} />,
      onPress: () => dial(phoneNumber),
    },
  };

  return {
    rows: (isServicesMode ? SERVICES_ROWS : SHOP_ROWS).flatMap(kind =>
      rows[kind] ? { key: `${location?.id}-${kind}`, props: rows[kind] } : [],
    ),
    /** Some of it comes from the places service, which has to be named. */
    needsAttribution: isOpenStatusKnown || Boolean(phoneNumber),
  };
};
