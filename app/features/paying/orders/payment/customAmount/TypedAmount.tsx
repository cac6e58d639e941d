import type { TextStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getNotation } from './notation';

interface Props {
  /** With a point, whatever the language. */
  text: string;
  currency: string;
  hasError: boolean;
}

const ZEROS_OPACITY = '4D';

export const TypedAmount = ({ text, currency, hasError }: Props) => {
  const { symbol, isSymbolLast, separator } = getNotation(currency);
  const decimals: string | undefined = text.split('.')[1];
  const zeros = decimals === undefined ? '' : '0'.repeat(2 - decimals.length);
  const color = hasError ? palette.accessory5 : palette.black;
  const figures: TextStyle[] = [s.f0, s.b, s.tc, { color }];
  return (
    <LMText
      accessibilityLiveRegion="polite"
      adjustsFontSizeToFit
      numberOfLines={1}
      style={figures}
      testID="typedAmount"
    >
      {isSymbolLast ? '' : symbol}
      {text.replace('.', separator)}
      {/* Text inside a text takes no opacity of its own on devices. */}
      <LMText style={[figures, { color: color + ZEROS_OPACITY }]}>{zeros}</LMText>
      {isSymbolLast ? `\u00a0${symbol}` : ''}
    </LMText>
  );
};
