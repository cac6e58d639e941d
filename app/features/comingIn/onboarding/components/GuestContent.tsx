import { Image, type ImageSourcePropType, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { isShortPhone } from '#/core/helpers/screen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  imageSource: ImageSourcePropType;
  headerText: string;
  description: string;
}

/** What a tab shows to a guest in place of its content. */
export const GuestContent = ({ imageSource, headerText, description }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const registrationRedesignEnabled = useAppSelector(getRegistrationRedesignV1Enabled);
  const roomyBottom = bottom > 0 ? s.pb5 : s.pb4;
  const bottomSpace = isShortPhone ? s.pb2 : roomyBottom;
  return (
    <View style={[s.flx_i, s.aic, s.jcc, s.ph4, bottomSpace, { paddingTop: top + sizes.pt3 }]}>
      <Image source={imageSource} resizeMode="contain" style={[s.mb4, { flexShrink: 1 }]} />
      <LMTitleText style={s.tc}>{headerText}</LMTitleText>
      <LMText style={[s.f5, s.tc, s.mt3, s.mb4]}>{description}</LMText>
      <LMButton
        fullWidth
        semiRounded
        buttonV2
        type="primary-dark"
        I18nId="guest.signIn"
        testID="logIn"
        onPress={() => NavigationService.navigate('login')}
      />
      <LMText
        I18nId="guest.createAccount"
        accessibilityRole="button"
        testID="register"
        onPress={() => NavigationService.navigate('register', { registrationRedesignEnabled })}
        style={[s.f5, s.b, s.tc, s.pv3, s.mt2]}
      />
    </View>
  );
};
