import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  color?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Whether the terms slide in. */
  enableAnimation?: boolean;
}

export const LoyaltyOptInTerms = ({
  color = palette.black,
  textStyle,
  style,
  enableAnimation = true,
}: Props) => {
  const look = [s.f8, { color }, textStyle];
  return (
    <View style={style}>
      <LMText I18nId="loyaltyV2.optInBottomSheet.termsText" style={[s.tc, look]}>
        <InlineLink
          I18nId="loyaltyV2.optInBottomSheet.termsTextLink"
          onPress={() => NavigationService.navigate('loyaltyTermsWebView', { enableAnimation })}
          style={look}
        />
        <LMText I18nId="loyaltyV2.optInBottomSheet.termsTextEnd" style={look} />
      </LMText>
    </View>
  );
};
