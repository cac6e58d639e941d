import { type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';
import { reachFromHeight } from '../buttons/hitSlop';
import { LMText } from '../text/LMText';
import {
  LMActionDirection,
  LMActionTheme,
  LMActionType,
  type LMMessageAction,
} from './LMMessage.types';

interface Props {
  actions: LMMessageAction[];
  direction: LMActionDirection;
}

const hitSlop = reachFromHeight(lineHeights.f7);

const button: ViewStyle = {
  borderWidth: 1,
  borderRadius: 12,
  paddingHorizontal: 12,
  paddingVertical: 6,
};

const Action = ({ text, type, theme = LMActionTheme.Light, onPress }: LMMessageAction) => {
  const isDark = theme === LMActionTheme.Dark;
  const label: TextStyle[] = [s.f7, s.tc];
  if (type === LMActionType.Link) label.push(s.underline);
  if (isDark) label.push(s.white);
  return (
    <TouchableOpacity
      accessibilityRole={type === LMActionType.Link ? 'link' : 'button'}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[
        s.jcc,
        type === LMActionType.Button && [button, s.b__black, s.ml3],
        isDark && s.bg_black,
      ]}
    >
      <LMText semibold style={label}>
        {text}
      </LMText>
    </TouchableOpacity>
  );
};

export const LMMessageActions = ({ actions, direction }: Props) => (
  <View
    style={[
      s.flx_row,
      s.flx_wrap,
      s.aic,
      direction === LMActionDirection.Horizontal ? s.asc : s.mt2,
    ]}
  >
    {actions
      .filter(({ text }) => text)
      .map(action => (
        <Action key={action.text} {...action} />
      ))}
  </View>
);
