import { View } from 'react-native';

import { getCurrencySymbol } from '#/core/i18n/money';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  /** How many of the symbols are dark. */
  value: number;
  maxPrice?: number;
  countryCode: string;
}

export const PriceIndicator = ({ value, maxPrice = 4, countryCode }: Props) => (
  <View style={s.flx_row}>
    {Array.from({ length: maxPrice }, (_, index) => (
      <LMText key={index} style={[s.f7, value > index ? s.black : s.gray80]}>
        {getCurrencySymbol(countryCode)}
      </LMText>
    ))}
  </View>
);
