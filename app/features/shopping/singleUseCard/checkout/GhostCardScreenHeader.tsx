import { View } from 'react-native';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { BROWSER_HEADER_HEIGHT } from '#/features/shopping/inAppBrowser/constants';

interface Props {
  onClosePress: () => void;
  showLogo?: boolean;
  showInfoButton?: boolean;
  onInfoButtonPress?: () => void;
}

const row = { height: BROWSER_HEADER_HEIGHT };
const logo = { width: 82 };

export const GhostCardScreenHeader = ({
  onClosePress,
  showLogo,
  showInfoButton,
  onInfoButtonPress,
}: Props) => (
  <View style={[s.flx_row, s.aic, s.ph3, row]}>
    <View style={[s.flx_i, s.flx_row]}>
      {showInfoButton && onInfoButtonPress ? <LMInfoButton onPress={onInfoButtonPress} /> : null}
    </View>
    {showLogo ? <LMLogo style={logo} /> : null}
    <View style={[s.flx_i, s.aife]}>
      <LMCloseButton small relative type="thicker" color={palette.black} onPress={onClosePress} />
    </View>
  </View>
);
