import { type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, type ScrollView, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { clearError } from '#/core/errors/actions';
import { getRegisterMarketingOptEnabled } from '#/core/featureFlags/selectors';
import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { addressErrorCodes } from '#/features/account/address/addressErrorCodes';
import { mapToConsumerAddress } from '#/features/account/address/mapAddress';
import * as consumer from '#/features/account/consumer/selectors';
import { registerStep1, subscriptionNew } from '../actions';
import { AddressRow } from '../address/AddressRow';
import { useAddressSheet } from '../address/useAddressSheet';
import { getIsSubscribed } from '../selectors';
import { LegalContainer } from './LegalContainer';
import { MarketingTickBox } from './MarketingTickBox';
import { ProfileFields } from './ProfileFields';
import { useProfileForm } from './useProfileForm';

interface Props {
  /** It scrolls the step. */
  frame?: RefObject<ScrollView | null>;
}

/** The profile step of the redesigned flow. */
export const CompleteProfileContainer = ({ frame }: Props) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(consumer.getCountryCode);
  const isPosting = useAppSelector(consumer.getIsPosting);
  const refusal = useAppSelector(consumer.getErrorMessage);
  const wasAddressRefused = addressErrorCodes.includes(useAppSelector(consumer.getErrorKey) ?? '');
  const addressError = useAppSelector(state => state.address.errorMessage);
  const offersMarketing = useAppSelector(getRegisterMarketingOptEnabled);
  const [isTicked, setIsTicked] = useState(useAppSelector(getIsSubscribed));
  const form = useProfileForm(countryCode);
  const errorMessage = (!wasAddressRefused && refusal) || form.errorMessage;
  const { address, addressText, openSheet } = useAddressSheet({
    ...mapToConsumerAddress(),
    countryCode,
  });

  // A refused step is built anew at its top, and on most phones the reason would lie out of sight.
  const hasRefusalToShow = useRef(Boolean(refusal));
  const showRefusal = ({ nativeEvent }: LayoutChangeEvent) => {
    if (hasRefusalToShow.current) {
      frame?.current?.scrollTo({ y: nativeEvent.layout.y, animated: false });
    }
    hasRefusalToShow.current = false;
  };

  const isKeyboardShown = useKeyboardStatus();
  const isReady = form.isValid && Boolean(addressText);
  const isFilledIn = isReady && !refusal && !isKeyboardShown;
  // On most phones the button lies out of sight, with the terms that it agrees to.
  useEffect(() => {
    if (isFilledIn) frame?.current?.scrollToEnd();
  }, [frame, isFilledIn]);
  const chooseAddress = () => {
    amplitudeClient.logEvent('Onboarding - ConsumerProfile address - Clicked');
    dispatch(clearError());
    openSheet();
  };
  const submit = () => {
    const { givenNames, lastName, dob, otherGivenNames, nationalId } = form.values;
    const person = [givenNames, lastName, dob, otherGivenNames] as const;
    amplitudeClient.logEvent('Onboarding - ConsumerProfile continue - Clicked');
    Keyboard.dismiss();
    dispatch(clearError());
    dispatch(registerStep1(...person, nationalId.toUpperCase(), false, address));
    if (offersMarketing) dispatch(subscriptionNew(...person, isTicked));
  };

  return (
    <View style={[s.flx_g1, s.jcsb]}>
      <View>
        <LMText I18nId="register.nameContainer.subHeader" style={[s.f6, s.gray40]} />
        <ProfileFields form={form} />
        <View onLayout={showRefusal}>
          <AddressRow
            text={addressText}
            error={addressError ?? (wasAddressRefused ? refusal : null)}
            onPress={chooseAddress}
          />
        </View>
        {errorMessage ? <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText> : null}
        <LegalContainer customStyle={[s.f7, s.gray40, s.mt3]} />
        {offersMarketing ? <MarketingTickBox isTicked={isTicked} onChange={setIsTicked} /> : null}
      </View>
      <LMButton
        type="primary-dark"
        semiRounded
        I18nId="register.nameContainer.agreeContinue"
        disabled={!isReady || isPosting}
        loading={isPosting}
        onPress={submit}
        style={s.mt3}
        testID="submitProfile"
      />
    </View>
  );
};
