import { TouchableOpacity, View } from 'react-native';

import { settings } from '#/core/config/settings';
import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { Lottie } from '#/platform/views/lottie';
import { LoyaltySectionHeader } from './LoyaltySectionHeader';
import { OffersRow } from './OffersRow';
import * as selectors from './selectors';
import { ShowAllArrow } from './ShowAllArrow';
import { sparkleAnimation } from './sparkleAnimation';
import { useOffersCarousel } from './useOffersCarousel';

interface HeaderProps {
  count: number;
  isWelcome: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

const HIT_SLOP = { top: 10, right: 10, bottom: 10, left: 10 };

const Header = ({ count, isWelcome, isDisabled, onPress }: HeaderProps) => {
  if (!isWelcome) {
    return (
      <LoyaltySectionHeader
        title={t('loyaltyV2.claimableOffersSection.genericUnlockedOffer')}
        subTitle={t('loyaltyV2.claimableOffersSection.subtitle', { count })}
        disableButton={isDisabled}
        onPress={onPress}
      />
    );
  }
  return (
    <View style={[s.flx_row, s.aic, s.jcsb, s.mh3]}>
      <View style={[s.flx_i, s.mr2]}>
        <LMText
          accessibilityRole="header"
          I18nId="loyaltyV2.claimableOffersSection.welcomeTitle"
          interpolationValues={{ appName: settings.appName }}
          style={[s.f3, s.b]}
        />
        <LMText style={[s.f5, s.mt1]} testID="unlockedOfferCount">
          {t('loyaltyV2.claimableOffersSection.unlockedOfferCount', { count })}
        </LMText>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('loyaltyV2.giftCards.viewAll')}
        disabled={isDisabled}
        hitSlop={HIT_SLOP}
        onPress={onPress}
      >
        <ShowAllArrow isFaint={isDisabled} />
      </TouchableOpacity>
    </View>
  );
};

/** What can be claimed now, with the offers that cost no points first. */
export const LoyaltyClaimableOffersCarousel = ({ screenContext }: { screenContext: string }) => {
  const areFreeOffersOn = useAppSelector(getIsLoyaltyClaimableOffersEnabled);
  const available = useAppSelector(selectors.getOffersAvailable);
  const welcome = useAppSelector(selectors.getWelcomeOffers);
  const freeOfMerchants = useAppSelector(selectors.getFreeMerchantOffers);
  const others = useAppSelector(selectors.getNonFreeOffers);
  const claimableCount = useAppSelector(selectors.getAvailableOffersCurrentCycle);
  const { isOn, showAll, ...row } = useOffersCarousel(
    screenContext,
    'Loyalty - Available offers Carrousel - Viewed',
  );
  const freeCount = welcome.length + freeOfMerchants.length;
  const offers = freeCount > 0 ? [...welcome, ...freeOfMerchants, ...others] : available;

  if (!isOn || !areFreeOffersOn || (offers.length === 0 && !row.isFetching)) return null;
  return (
    <View style={[s.bg_primary, s.of_hidden, s.pt3, s.mv3]}>
      <Header
        count={freeCount + claimableCount}
        isWelcome={welcome.length > 0}
        isDisabled={row.isFetching || row.hasFailed}
        onPress={() => showAll(() => NavigationService.navigate('loyaltyAvailableOffers'))}
      />
      <OffersRow {...row} offers={offers} screenContext={screenContext} />
      <View pointerEvents="none" style={s.absolute_fill}>
        <Lottie
          autoPlay
          source={sparkleAnimation}
          speed={0.75}
          resizeMode="cover"
          style={[s.w_100, s.h_100]}
        />
      </View>
    </View>
  );
};
