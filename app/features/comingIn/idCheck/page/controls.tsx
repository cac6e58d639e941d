import { View } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

interface LinkProps {
  I18nId: string;
  onPress?: () => void;
}

/** The newer pages' button. */
export const ButtonV2 = (button: LMButtonProps) => (
  <LMButton type="primary-dark" semiRounded buttonV2 {...button} />
);

/** Runs on with the words around it. */
export const InlineLink = (link: LinkProps) => (
  <LMText {...link} accessibilityRole="link" style={[s.f5, s.b, s.secondary]} />
);

export const CornerCross = ({ onPress }: Pick<LinkProps, 'onPress'>) => (
  <LMCloseButton relative type="thicker" onPress={onPress} style={{ marginRight: -sizes.pa2 }} />
);

export const CentredSpinner = () => (
  <View style={[s.flx_i, s.aic, s.jcc, s.pv5]}>
    <LMActivityIndicator />
  </View>
);
