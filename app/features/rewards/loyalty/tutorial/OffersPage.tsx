import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { pictureUri } from '#/platform/views/pictureUri';
import picture from '../assets/LumoraOfferImage.png';
import { LoyaltyOfferCard } from '../offers/LoyaltyOfferCard';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';

const SAMPLES = [
  { value: 5, daysLeft: 11 },
  { value: 10, daysLeft: 16 },
];

const toOffer = (
  { value, daysLeft }: (typeof SAMPLES)[number],
  index: number,
  country: string,
): LoyaltyOffer => ({
  offerId: index + 1,
  merchantName: settings.appName,
  endDate: dayjs.utc().add(daysLeft, 'day').toISOString(),
  description: t('loyaltyV2.hubTutorial.offers.offerText', { value }),
  headlineShortTitle: t('loyaltyV2.hubTutorial.offers.shortTitle', {
    amount: formatNumberAsMoney(value, country, true),
  }),
  merchantShopMainImageUrl: pictureUri(picture),
  merchantIds: [0],
  merchantShopId: 0,
  daysToRedeemAfterActivation: 1,
  status: LOYALTY_OFFERS_STATUSES.AVAILABLE,
  availableOffersCount: 1,
  pointsEarnedTowardNextOffer: 0,
  totalPointsForNextOffer: 0,
  activatedDate: '',
  expirationDate: '',
  redemptionDate: '',
  channels: [],
  startDate: '',
  merchantShopLogoUrl: '',
  merchantShopUrl: '',
  termsAndConditions: '',
  locations: '',
  headlineTitle: '',
  headlineText: '',
  isFreeToActivate: false,
  isAffiliateOffer: false,
  isSUP: false,
});

/** Two made-up offers. */
export const OffersPage = () => {
  const country = useAppSelector(getCountryCode);
  return (
    <View style={[s.flx_row, s.jcsb, s.mh3]}>
      {SAMPLES.map((sample, index) => (
        <LoyaltyOfferCard
          key={sample.value}
          isEnrolled
          tutorialMode
          availableOffersCurrentCycle={0}
          offer={toOffer(sample, index, country)}
          position={index}
          screenContext="tutorial"
        />
      ))}
    </View>
  );
};
