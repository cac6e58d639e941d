import { useState } from 'react';
import { TextInput, type TextStyle, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { getCurrencySymbol } from '#/core/i18n/money';
import { withLatinDigits } from '#/core/sharedComponents/inputs/withLatinDigits';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';

interface Props {
  value: string;
  isLoading: boolean;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
}

const size: TextStyle = { fontSize: 44, lineHeight: 60 };
const figure = [s.ff_regular, s.b, s.black, size];
const field: TextStyle = { padding: 0, outlineWidth: 0, outlineStyle: 'solid' };
const roomForCaret: ViewStyle = { paddingRight: 4, minWidth: 32, flexShrink: 1 };
const underline: ViewStyle = { height: 3 };

export const AmountField = ({ value, isLoading, onChangeText, onSubmitEditing }: Props) => {
  const symbol = getCurrencySymbol(useAppSelector(getCountryCode));
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[s.asfs, { maxWidth: '100%' }]}>
      <View style={[s.flx_row, s.aic]}>
        <LMText allowFontScaling={false} style={figure}>
          {symbol}
        </LMText>
        {isLoading ? (
          <LMHorizontalLoader width={140} height={40} style={s.ml2} />
        ) : (
          <View style={roomForCaret}>
            {/* A field can't size itself: this unseen copy of its text does. */}
            <LMText aria-hidden allowFontScaling={false} numberOfLines={1} style={[figure, s.o_0]}>
              {value || ' '}
            </LMText>
            <TextInput
              accessibilityLabel={t('ghostCard.browser.editPaymentOptions.heading')}
              testID="purchaseAmount"
              allowFontScaling={false}
              keyboardType="decimal-pad"
              returnKeyType="done"
              value={value}
              onChangeText={withLatinDigits({ keyboardType: 'decimal-pad', onChangeText })}
              onSubmitEditing={onSubmitEditing}
              onFocus={() => setIsFocused(true)}
              onBlur={() => setIsFocused(false)}
              style={[figure, field, s.absolute_fill, s.w_100]}
            />
          </View>
        )}
      </View>
      <View style={[underline, isFocused ? s.bg_primary : s.bg_black, isLoading && s.o_0]} />
    </View>
  );
};
