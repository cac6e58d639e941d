import type { StyleProp, TextStyle } from 'react-native';

import { formatNumberAsMoney } from '#/core/i18n/money';
import { s, sizes } from '#/core/styles/tachyons';
import { getMaxFontScale } from '#/core/styles/typeScale';
import { LMText } from '../text/LMText';

interface Props {
  amount?: number | null;
  countryCode?: string | null;
  loading?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** Up to and with the decimal sign, and what follows it: "$1,234." and "50", "1.234," and "50 €". */
const FRACTION = /^(.*[.,])(\d{1,2}(?:\D.*)?)$/s;

export const splitAmount = (text: string): [string, string] => {
  const [, whole, fraction] = FRACTION.exec(text) ?? [];
  return fraction ? [whole, fraction] : [text, ''];
};

export const LMLargeAmount = ({ amount, countryCode, loading, style, testID }: Props) => {
  const text = formatNumberAsMoney(amount || 0, countryCode);
  if (!text) return null;
  const [whole, fraction] = splitAmount(text);
  return (
    <LMText loading={loading} style={[s.tc, s.b, s.f1, style]} testID={testID}>
      {whole}
      {fraction ? (
        <LMText maxFontSizeMultiplier={getMaxFontScale(sizes.f1)} style={[s.b, s.f2, style]}>
          {fraction}
        </LMText>
      ) : null}
    </LMText>
  );
};
