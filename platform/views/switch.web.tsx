import type { ComponentType } from 'react';
import { Switch as BrowserSwitch, type SwitchProps, View, type ViewStyle } from 'react-native';

const ThemedSwitch = BrowserSwitch as ComponentType<
  SwitchProps & { activeThumbColor?: SwitchProps['thumbColor'] }
>;

const KNOB = 22;
const RIM = 3;
const track: ViewStyle = { width: 2 * (KNOB + RIM), padding: RIM, borderRadius: KNOB / 2 + RIM };

/** The browser's own track is thinner than its knob, and a white knob is lost on a white page: this one goes around it. */
export const Switch = ({ style, thumbColor = '#FFFFFF', trackColor, ...rest }: SwitchProps) => {
  const backgroundColor = rest.value
    ? (trackColor?.true ?? '#15181F')
    : (trackColor?.false ?? '#8D94A1');
  return (
    <View style={[track, { backgroundColor, opacity: rest.disabled ? 0.5 : 1 }, style]}>
      <ThemedSwitch
        {...rest}
        thumbColor={thumbColor}
        activeThumbColor={thumbColor}
        trackColor={{ true: 'transparent', false: 'transparent' }}
        style={{ height: KNOB }}
      />
    </View>
  );
};
