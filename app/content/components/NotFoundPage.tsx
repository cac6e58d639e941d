/*
 * Tells the user that a page doesn't exist and offers one button, which runs the handler from
 * useGoBack. The page takes no props and its texts come from translation keys, so it can stand in
 * for whichever page is missing.
 */
import { View } from 'react-native';

import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';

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
