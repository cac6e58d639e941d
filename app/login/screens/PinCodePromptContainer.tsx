import { Image } from 'react-native';

import { getCountryCode } from '../../consumer/selectors';
import { postAuthNext } from '../../launch/actions';
import { useAnswerOnce } from '../../launch/useAnswerOnce';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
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
        accessibilityLabel="allow-touch-id"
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
