import { View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const NotFoundPage = () => {
  const goBack = useGoBack();
  return (
    <View style={[s.flx_i, s.bg_white, s.ph3, s.pt4]}>
      <LMText
        I18nId="defaultError.defaultNotFoundPage.heading"
        accessibilityRole="header"
        style={[s.b, s.f1]}
      />
      <LMText I18nId="defaultError.defaultNotFoundPage.subHeading" style={[s.f5, s.mt2, s.mb4]} />
      <LMButton
        I18nId="defaultError.defaultNotFoundPage.cta"
        type="primary"
        semiRounded
        buttonV2
        onPress={goBack}
      />
    </View>
  );
};
