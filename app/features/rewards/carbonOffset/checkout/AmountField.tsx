import { type TextStyle, View } from 'react-native';

import { formatNumberAsMoney, getCurrencySymbol } from '#/core/i18n/money';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { useFocus } from '#/core/sharedComponents/inputs/useFocus';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { type AmountEntry, MINIMUM_CONTRIBUTION } from './amountEntry';

interface Props {
  entry: AmountEntry;
  label: string;
  onChangeText: (text: string) => void;
}

const row = { width: '60%', borderBottomWidth: 2 } as const;
const withoutBox: TextStyle = { borderWidth: 0, height: getLineHeightForFont('f0') };

export const AmountField = ({ entry: { text, showError }, label, onChangeText }: Props) => {
  const country = useAppSelector(getCountryCode);
  const { focused, listeners } = useFocus({});
  const figures = [s.f1, s.b, showError ? s.accessory5 : s.black];
  const line = focused ? s.b__primaryDark : s.b__black;

  return (
    <View style={[s.aic, s.mv3]}>
      <View style={[s.flx_row, s.aic, row, showError ? s.b__accessory5 : line]}>
        <LMText style={figures}>{getCurrencySymbol(country)}</LMText>
        <LMTextInput
          {...listeners}
          autoFocus
          standardPlaceholder
          accessibilityLabel={label}
          containerStyle={s.flx_i}
          keyboardType="decimal-pad"
          onChangeText={onChangeText}
          placeholder="0.00"
          style={[figures, s.mt0, s.ph1, withoutBox]}
          testID="contributionAmount"
          value={text}
        />
      </View>
      <LMText
        I18nId="carbonOffset.patchCheckout.inputError"
        interpolationValues={{ amount: formatNumberAsMoney(MINIMUM_CONTRIBUTION, country) }}
        style={[s.f6, s.mt2, showError ? s.accessory5 : s.gray50]}
      />
    </View>
  );
};
