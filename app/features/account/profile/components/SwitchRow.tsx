import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  titleId: string;
  descriptionId?: string;
  value: boolean;
  disabled?: boolean;
  onChange?: (value: boolean) => void;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const row: ViewStyle = { minHeight: 72 };

export const SwitchRow = ({
  titleId,
  descriptionId,
  value,
  disabled,
  onChange,
  titleStyle,
  style,
  testID,
}: Props) => (
  <View style={[s.jcc, s.pv3, row, style]}>
    <View style={[s.flx_row, s.aic]}>
      <LMText I18nId={titleId} style={[s.f5, s.flx_i, s.mr3, titleStyle]} />
      <LMSwitch
        accessibilityLabel={t(titleId)}
        disabled={disabled}
        onValueChange={() => onChange?.(!value)}
        testID={testID}
        value={value}
      />
    </View>
    {descriptionId ? (
      <LMText I18nId={descriptionId} style={[s.f6, s.gray50, s.mt1, s.mr5]} />
    ) : null}
  </View>
);
