import { type StyleProp, View, type ViewStyle } from 'react-native';
import { G, Svg, Text } from 'react-native-svg';

import { isIOS } from '#/core/helpers/platform';
import { fontFamilies } from '#/core/styles/fontFamilies';
import { s } from '#/core/styles/tachyons';
import { DrawnShapes } from '../pictures/DrawnShapes';
import type { ShopLogo } from '../pictures/shops';

interface Props {
  logo: ShopLogo;
  logoWidth: number;
  style?: StyleProp<ViewStyle>;
}

const SERIF = isIOS ? 'Georgia' : 'serif';
/** Width of a letter of the names, in parts of its height. */
const LETTER_WIDTH = 0.62;
const MAX_LETTER_HEIGHT = 14;

/** A shop's logo on a white tile. */
export const BrandLogo = ({ logo, logoWidth, style }: Props) => {
  const { name, color, sign, isSerif } = logo;
  return (
    <View aria-hidden style={[s.aic, s.jcc, s.br3, s.bg_white, style]}>
      <Svg width={logoWidth} height={logoWidth} viewBox="0 0 64 64">
        {sign ? (
          <G transform="translate(17 8) scale(1.25)">
            <DrawnShapes shapes={sign} />
          </G>
        ) : null}
        <Text
          x={32}
          y={sign ? 54 : 37}
          fill={color}
          fontFamily={isSerif ? SERIF : fontFamilies.bold}
          fontWeight="bold"
          fontSize={Math.min(60 / (name.length * LETTER_WIDTH), sign ? 12 : MAX_LETTER_HEIGHT + 4)}
          textAnchor="middle"
        >
          {name}
        </Text>
      </Svg>
    </View>
  );
};
