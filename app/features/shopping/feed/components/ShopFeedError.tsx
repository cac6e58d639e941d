import { type StyleProp, View, type ViewStyle } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { DroppedIcecreamGraphic } from '#/core/icons/DroppedIcecreamGraphic';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  onRetryPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const drawing: ViewStyle = { width: isShortPhone ? 130 : 200 };

export const ShopFeedError = ({ onRetryPress, style }: Props) => (
  <View style={[s.flx_i, s.ph3, s.pb3, style]} testID="shopFeedError">
    <View style={[s.flx_i, s.aic, s.jcc, s.ph3]}>
      <DroppedIcecreamGraphic style={drawing} />
      <LMText accessibilityRole="header" I18nId="errors.whoops" style={[s.f3, s.b, s.mt3]} />
      <LMText I18nId="errors.default4" style={[s.tc, s.gray40, s.mt2]} />
    </View>
    {onRetryPress ? (
      <LMButton
        semiRounded
        type="primary"
        I18nId="sharedComponents.tryAgain"
        onPress={onRetryPress}
      />
    ) : null}
  </View>
);
