import type { ComponentType } from 'react';
import { Switch as BrowserSwitch, type SwitchProps } from 'react-native';

const ThemedSwitch = BrowserSwitch as ComponentType<
  SwitchProps & { activeThumbColor?: SwitchProps['thumbColor'] }
>;

/** In the browser the thumb has a colour of its own while it is on. On a phone it has one for both. */
export const Switch = (props: SwitchProps) => (
  <ThemedSwitch {...props} activeThumbColor={props.thumbColor} />
);
