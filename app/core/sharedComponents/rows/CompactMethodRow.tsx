import type { ReactNode } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { RadioMark } from '../pickers/RadioMark';
import { LMText } from '../text/LMText';

export interface CompactMethodRowProps {
  selected?: boolean;
  selectable?: boolean;
  /** Shown while the row is selected. */
  showPreferredLabel?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

interface Props extends CompactMethodRowProps {
  logo: ReactNode;
  /** An element is drawn as it is. */
  name: ReactNode;
  /** Grey, after the name. */
  detail?: string;
  preferredLabel?: string;
  /** Takes the place of the radio mark. */
  mark?: ReactNode;
  testID?: string;
}

const row: ViewStyle = { minHeight: 2 * sizes.h2 };
const logoBox: ViewStyle = { width: 40 };
const dimmed: ViewStyle = { opacity: 0.4 };
const shrinking: ViewStyle = { flexShrink: 1 };
const belowName = { top: '100%' } as const;

/** A payment method as a plain row of a bordered list. */
export const CompactMethodRow = ({
  logo,
  name,
  detail,
  preferredLabel,
  mark,
  selected = false,
  selectable,
  showPreferredLabel,
  disabled = false,
  onPress,
  testID,
}: Props) => {
  const isChosen = selected && !disabled;
  return (
    <TouchableOpacity
      accessibilityRole={selectable ? 'radio' : 'button'}
      aria-checked={selectable ? isChosen : undefined}
      disabled={disabled}
      onPress={onPress}
      style={[s.flx_row, s.aic, s.w_100, s.ph3, row]}
      testID={testID}
    >
      <View style={[s.flx_i, s.flx_row, s.aic, s.mr2, disabled && dimmed]}>
        <View aria-hidden style={[s.mr3, logoBox]}>
          {logo}
        </View>
        <View style={shrinking}>
          {typeof name === 'string' ? <LMText style={s.f5}>{name}</LMText> : name}
          {showPreferredLabel && selected ? (
            <LMText style={[s.absolute, s.f8, s.gray50, belowName]}>{preferredLabel}</LMText>
          ) : null}
        </View>
        {detail ? (
          <LMText numberOfLines={1} style={[s.flx_i, s.f6, s.gray50, s.mh2]}>
            {detail}
          </LMText>
        ) : null}
      </View>
      {selectable ? (mark ?? <RadioMark checked selected={isChosen} disabled={disabled} />) : null}
    </TouchableOpacity>
  );
};
