import { Image } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { PromptPage } from '../components/PromptPage';
import { getLoginPromptImage } from '../getLoginPromptImage';

/** Offers a PIN after a login with the password. */
export const PinCodePromptContainer = () => {
  const dispatch = useAppDispatch();
  const picture = getLoginPromptImage('pinCodeRegisterPhone', useAppSelector(getCountryCode));
  const skip = useAnswerOnce(() => dispatch(postAuthNext()));
  return (
    <PromptPage
      isOnPrimary
      onClose={skip}
      closeTestID="closePinCodePromptButton"
      picture={
        picture ? (
          <Image source={picture.image} resizeMode="contain" style={{ flexShrink: 1 }} />
        ) : null
      }
    >
      <LMTitleText I18nId="login.pinCodePromptContainer.pinSetup" style={s.tc} />
      <LMText I18nId="login.pinCodePromptContainer.quickLogin" style={[s.f5, s.tc, s.mt2, s.mb4]} />
      <LMButton
        semiRounded
        type="primary-dark"
        I18nId="login.pinCodePromptContainer.codeSetup"
        testID="allow-pin-code"
        onPress={() => NavigationService.navigate('pinCodeRegistration')}
      />
      <LMText
        I18nId="login.pinCodePromptContainer.skip"
        accessibilityRole="button"
        onPress={skip}
        style={[s.f5, s.b, s.tc, s.pv3, s.mt2]}
      />
    </PromptPage>
  );
};
