import { Image } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { PromptPage } from '#/features/comingIn/login/components/PromptPage';
import { getRegisterPromptImage } from './getRegisterPromptImage';
import { usePushPrompt } from './usePushPrompt';

export const RegisterForPushNotifications = () => {
  const { allow, skip } = usePushPrompt();
  const picture = getRegisterPromptImage('notificationPhone', useAppSelector(getCountryCode));
  return (
    <PromptPage
      isOnPrimary
      onClose={skip}
      closeTestID="skipPushPrompt"
      picture={
        picture ? (
          <Image source={picture.image} resizeMode="contain" style={{ flexShrink: 1 }} />
        ) : null
      }
    >
      <LMText
        I18nId="register.pushNotifications.sendNotifications"
        accessibilityRole="header"
        style={[s.f4, s.b, s.tc]}
      />
      <LMText
        I18nId="register.pushNotifications.specialOffers"
        style={[s.f5, s.tc, s.mt2, s.mb4]}
      />
      <LMButton
        semiRounded
        type="primary-dark"
        I18nId="register.pushNotifications.allowNotifications"
        testID="allow-notifications"
        onPress={allow}
      />
      <LMText
        I18nId="register.pushNotifications.noThanks"
        accessibilityRole="button"
        onPress={skip}
        style={[s.f5, s.b, s.tc, s.pv3, s.mt2]}
      />
    </PromptPage>
  );
};
