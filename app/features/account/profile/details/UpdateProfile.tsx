import { View } from 'react-native';

import { getCommunicationPreferenceEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMProfileRow } from '#/core/sharedComponents/rows/LMProfileRow';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { toggleSubscription } from '#/features/account/consumer/actions';
import { AccountButton } from '#/features/account/consumer/deactivation/AccountButton';
import * as flyer from '#/features/account/consumer/flyer/selectors';
import * as consumer from '#/features/account/consumer/selectors';
import { startIdCheckFromProfile } from '#/features/comingIn/idCheck/actions';
import {
  getIsIdVerified,
  getShowIdCheckProfileStatus,
} from '#/features/comingIn/idCheck/selectors';
import { getSMSStatus } from '#/features/comingIn/smsAvailability/selectors';
import { ProfileAvatar } from '../components/ProfileAvatar';
import { FlyerRow } from './FlyerRow';
import { IdentityRow } from './IdentityRow';
import { useProfileLoading } from './useProfileLoading';
import { useSubscriptionNote } from './useSubscriptionNote';

const AddressRows = () => {
  const billing = useAppSelector(consumer.getFormattedAddress) ?? undefined;
  const delivery = useAppSelector(consumer.getPreferredDeliveryAddressFormatted);
  return (
    <>
      <LMProfileRow
        title={t('consumer.deliveryAddress.updateAddress.header')}
        subtitle={billing}
        subtitleLines={2}
        onPress={() => NavigationService.navigate('updateAddressV2')}
      />
      <LMProfileRow
        title={t('consumer.deliveryAddress.mainPage.header')}
        subtitle={delivery || billing}
        subtitleLines={2}
        onPress={() => NavigationService.navigate('updateDeliveryAddress')}
      />
    </>
  );
};

/** Both changes send a code by SMS at one of their steps. */
const ContactRows = () => {
  const email = useAppSelector(consumer.getEmail);
  const mobileNumber = useAppSelector(consumer.getMobileNumber);
  const hasSms = useAppSelector(getSMSStatus);
  return (
    <>
      <LMProfileRow
        title={t('register.onboardingScreen.email')}
        subtitle={email ?? undefined}
        disabled={!hasSms}
        onPress={() => NavigationService.navigate('updateEmailV2')}
      />
      <LMProfileRow
        title={t('consumer.deliveryAddress.updateMobile.header')}
        subtitle={mobileNumber ?? undefined}
        disabled={!hasSms}
        onPress={() => NavigationService.navigate('updateMobileV2')}
      />
    </>
  );
};

const SubscriptionRow = () => {
  const dispatch = useAppDispatch();
  const isSubscribed = useAppSelector(consumer.getIsSubscribed);
  const title = t('consumer.deliveryAddress.updateProfile.subsHeader');
  return (
    <LMProfileRow
      title={title}
      subtitle={t('consumer.deliveryAddress.updateProfile.subsDescV1')}
      subtitleLines={2}
    >
      <LMSwitch
        accessibilityLabel={title}
        value={isSubscribed}
        onValueChange={() => {
          dispatch(toggleSubscription(!isSubscribed));
        }}
      />
    </LMProfileRow>
  );
};

/** The consumer's details, most of which lead to the screen that changes them. */
export const UpdateProfile = () => {
  const dispatch = useAppDispatch();
  const name = useAppSelector(consumer.getProfile)?.name;
  const isIdVerified = useAppSelector(getIsIdVerified);
  const showIdCheckStatus = useAppSelector(getShowIdCheckProfileStatus);
  const hasPreferencesScreen = useAppSelector(getCommunicationPreferenceEnabled);
  const hasFlyer = useAppSelector(flyer.getIsQantasFlyerFeaturedEnabled);
  const mayLinkFlyer = useAppSelector(flyer.getIsQantasFlyerRegisterFeaturedEnabled);
  const isFlyerLinked = useAppSelector(flyer.getIsFlyerLinked);
  const memberId = useAppSelector(flyer.getFlyerMemberId);
  const note = useSubscriptionNote();
  const isLoading = useProfileLoading();

  return (
    // The note stands at the end, where it could lie below the screen's edge.
    <LMLoadingContainer
      scroll
      scrollToEnd={Boolean(note)}
      isLoading={isLoading}
      style={pageMargins}
    >
      <View style={[s.pb4, { gap: sizes.mt2 + sizes.mt1 }]}>
        <View style={[s.aic, s.mv3]}>
          <ProfileAvatar />
        </View>
        <IdentityRow
          name={[name?.givenNames, name?.surname].filter(Boolean).join(' ')}
          isIdVerified={isIdVerified}
          showIdCheckStatus={showIdCheckStatus}
          onPress={() => dispatch(startIdCheckFromProfile())}
        />
        <AddressRows />
        <ContactRows />
        {hasPreferencesScreen ? null : <SubscriptionRow />}
        {hasFlyer ? (
          <FlyerRow
            memberId={memberId}
            isQantasFlyerRegisterFeaturedEnabled={mayLinkFlyer}
            isFlyerLinked={isFlyerLinked}
            onPress={() =>
              NavigationService.navigate(
                isFlyerLinked ? 'flightEligibilityCriteria' : 'updateFrequentFlyer',
              )
            }
          />
        ) : null}
        <AccountButton />
        {note ? <LMErrorText>{note}</LMErrorText> : null}
      </View>
    </LMLoadingContainer>
  );
};
