import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { NumericKeypadKeyV2 } from './NumericKeypadKeyV2';

const DELETE = '<';
const LEFT_OUT = '';

interface Props {
  /** Called with a digit, the separator or "<". */
  onKeyPressed?: (key: string) => void;
  showDelete?: boolean;
  allowDecimal?: boolean;
  separator?: '.' | ',';
  containerStyle?: StyleProp<ViewStyle>;
}

/** The keypad for an amount. What its keys do is up to the owner of the amount. */
export const LMNumericKeypadV2 = memo(function LMNumericKeypadV2({
  onKeyPressed,
  showDelete = true,
  allowDecimal = true,
  separator = '.',
  containerStyle,
}: Props) {
  const rows = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['7', '8', '9'],
    [allowDecimal ? separator : LEFT_OUT, '0', showDelete ? DELETE : LEFT_OUT],
  ];
  return (
    <View style={[s.ass, containerStyle]}>
      {rows.map(row => (
        <View key={row[1]} style={s.flx_row}>
          {row.map((key, column) => (
            <View key={column} style={s.flx_i}>
              {key === LEFT_OUT ? null : (
                <NumericKeypadKeyV2
                  text={key}
                  onPress={onKeyPressed}
                  accessibilityLabel={
                    key === DELETE ? t('sharedComponents.numericKeypad.delete') : undefined
                  }
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});
