import { Dimensions, type StyleProp, type TextStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  text?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** Below it, two amounts in the thousands don't fit side by side in the large type. */
const ROOMY_WIDTH = 360;
const size = Dimensions.get('window').width < ROOMY_WIDTH ? s.f3 : s.f2;

/** One of the two large amounts of an order's header. */
export const Amount = ({ text, style, testID }: Props) =>
  text ? (
    <LMText maxFontSizeMultiplier={1.1} style={[size, s.b, style]} testID={testID}>
      {text}
    </LMText>
  ) : null;
