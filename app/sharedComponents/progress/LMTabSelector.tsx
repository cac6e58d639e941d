import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view';

import { s } from '../styles/tachyons';
import { LMText } from '../text/LMText';

interface Props extends TabBarProps<Route> {
  tabs?: unknown[];
  textStyle?: StyleProp<TextStyle>;
}

const bar: StyleProp<ViewStyle> = [
  s.bg_white,
  s.ba,
  s.bw4,
  s.b__gray80,
  s.mt2,
  s.of_hidden,
  { borderRadius: 16, elevation: 0, shadowOpacity: 0 },
];
const indicatorBox: StyleProp<ViewStyle> = [
  s.bg_white,
  s.w_91,
  { top: 8, right: 8, bottom: 8, left: 8 },
];
const indicator: StyleProp<ViewStyle> = [s.bg_primary, s.h_100, { borderRadius: 12 }];

/** The tab bar of a tab view. One tab needs none. */
export const LMTabSelector = memo(function LMTabSelector({
  tabs = [],
  textStyle,
  options,
  ...rest
}: Props) {
  if (tabs.length < 2) return null;

  const renderLabel = ({ route }: { route: Route }) => (
    <LMText numberOfLines={1} style={[s.b, s.black, textStyle]}>
      {route.title}
    </LMText>
  );
  const { routes } = rest.navigationState;
  return (
    <TabBar
      {...rest}
      options={Object.fromEntries(
        routes.map(({ key }) => [key, { ...options?.[key], label: renderLabel }]),
      )}
      style={bar}
      indicatorContainerStyle={indicatorBox}
      indicatorStyle={indicator}
    />
  );
});
