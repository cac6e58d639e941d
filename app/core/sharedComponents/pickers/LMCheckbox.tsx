import type { ReactNode } from 'react';
import {
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { HIT_SLOP } from '../buttons/hitSlop';

/** What isn't named here goes to the box. */
interface Props extends ViewProps {
  selected?: boolean;
  onPress?: () => void;
  /** The label. */
  children?: ReactNode;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxBorderColor?: string;
  checkboxSelectedBorderColor?: string;
  checkboxBorderWidth?: number;
  /** Of the check mark too. */
  checkboxUnselectedColor?: string;
  checkboxSelectedColor?: string;
  iconSize?: number;
}

export const LMCheckbox = ({
  selected = false,
  onPress,
  children,
  style,
  containerStyle,
  checkboxBorderColor = palette.secondary,
  checkboxSelectedBorderColor = palette.secondary,
  checkboxBorderWidth = 2,
  checkboxUnselectedColor = palette.white,
  checkboxSelectedColor = palette.secondary,
  iconSize = 16,
  accessibilityLabel,
  ...rest
}: Props) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-checked={selected}
    accessibilityLabel={accessibilityLabel}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={[s.flx_row, s.aic, containerStyle]}
  >
    <View
      {...rest}
      style={[
        s.aic,
        s.jcc,
        s.mr2,
        s.br2,
        {
          width: 22,
          height: 22,
          borderWidth: checkboxBorderWidth,
          borderColor: selected ? checkboxSelectedBorderColor : checkboxBorderColor,
          backgroundColor: selected ? checkboxSelectedColor : checkboxUnselectedColor,
        },
        style,
      ]}
    >
      {selected ? (
        <Svg width={iconSize} height={iconSize} viewBox="0 0 16 16" fill="none">
          <Path
            d="M3 8.5l3.3 3.3L13 4.7"
            stroke={checkboxUnselectedColor}
            strokeWidth={2.2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      ) : null}
    </View>
    {children ? <View style={label}>{children}</View> : null}
  </TouchableOpacity>
);

const label = { flexGrow: 1, flexShrink: 1 };
