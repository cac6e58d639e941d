import { View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMButton } from '../buttons/LMButton';
import { LMText } from '../text/LMText';

interface Props {
  /** Asks again for the data that failed to load. */
  onPress?: () => void;
  errorMessage?: string;
  buttonText?: string;
  onDarkBackground?: boolean;
}

const card: ViewStyle = { minHeight: 80, rowGap: 12, alignContent: 'center' };
/** A button that leaves the words less than half of the card goes under them. */
const message: ViewStyle = { flexBasis: '50%', flexGrow: 1, flexShrink: 1 };

export const LMDefaultErrorCard = ({
  onPress,
  errorMessage,
  buttonText,
  onDarkBackground,
}: Props) => (
  <View
    style={[
      s.flx_row,
      s.flx_wrap,
      s.aic,
      s.ma3,
      s.pa3,
      s.br3,
      card,
      onDarkBackground ? s.bg_whiteTransparent20 : s.bg_accessory5Transparent5,
    ]}
  >
    <LMText
      accessibilityRole="alert"
      style={[onDarkBackground ? s.white : s.accessory5, s.f6, s.b, message, s.mr4]}
    >
      {errorMessage || t('loyaltyV2.defaultError.defaultErrorMessage')}
    </LMText>
    <LMButton
      semiRounded
      onPress={onPress}
      style={[s.bg_accessory5, s.ph3, s.pv2, s.br4, s.bw0]}
      textStyle={[s.white, s.f6]}
    >
      {buttonText || t('loyaltyV2.defaultError.refreshButtonText')}
    </LMButton>
  </View>
);
