import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { RadioMark } from '../pickers/RadioMark';
import { LMText } from '../text/LMText';
import { PreferredBadge } from './PreferredBadge';

interface Props {
  logo: ReactNode;
  /** An element is drawn as it is. */
  name: ReactNode;
  /** Grey, under the name. */
  detail?: string;
  /** Under the detail. */
  note?: ReactNode;
  /** The words of its badge. */
  badge?: string;
  selectable?: boolean;
  selected?: boolean;
  /** Takes the place of the radio mark. */
  mark?: ReactNode;
  disabled?: boolean;
  hasChevron?: boolean;
  roundTop?: boolean;
  roundBottom?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const RADIUS = 12;
const frame: ViewStyle = { minHeight: 2 * sizes.h2, borderWidth: 0.5 };
const top: ViewStyle = { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS };
const bottom: ViewStyle = { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS };
/** Shares its upper line with the row above. */
const joined: ViewStyle = { borderTopWidth: 0 };
const logoBox: ViewStyle = { width: 3.7 * sizes.h1 };
const spaced: ViewStyle = { columnGap: sizes.ml2 };
const dimmed: ViewStyle = { opacity: 0.6 };

/** A payment method as an outlined row. Rows that stand together read as one card. */
export const MethodRow = ({
  logo,
  name,
  detail,
  note,
  badge,
  selectable,
  selected = false,
  mark,
  disabled = false,
  hasChevron,
  roundTop,
  roundBottom,
  onPress,
  style,
  contentStyle,
  testID,
}: Props) => {
  const rowStyle = [
    s.flx_row,
    s.aic,
    s.ph3,
    s.b__gray80,
    frame,
    roundTop ? top : joined,
    roundBottom && bottom,
    disabled && dimmed,
    style,
  ];
  const content = (
    <>
      <View aria-hidden style={[s.aifs, logoBox]}>
        {logo}
      </View>
      <View style={[s.flx_i, s.pr2, s.pv2, contentStyle]}>
        <View style={[s.flx_row, s.aic, s.flx_wrap, spaced]}>
          {typeof name === 'string' ? <LMText style={s.f5}>{name}</LMText> : name}
          {badge ? <PreferredBadge label={badge} /> : null}
        </View>
        {detail ? (
          <LMText numberOfLines={1} style={[s.f7, s.gray50]}>
            {detail}
          </LMText>
        ) : null}
        {note}
      </View>
      {selectable ? (mark ?? <RadioMark checked selected={selected} disabled={disabled} />) : null}
      {hasChevron ? <ChevronIconThin color={palette.gray70} size={sizes.h1} /> : null}
    </>
  );
  if (!onPress) {
    return (
      <View style={rowStyle} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole={selectable ? 'radio' : 'button'}
      aria-checked={selectable ? selected : undefined}
      disabled={disabled}
      onPress={onPress}
      style={rowStyle}
      testID={testID}
    >
      {content}
    </TouchableOpacity>
  );
};
