import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

type Props<TabRoute extends Route> = TabBarProps<TabRoute> & {
  tabs?: unknown[];
  textStyle?: StyleProp<TextStyle>;
};

const bar: StyleProp<ViewStyle> = [
  s.bg_white,
  s.ba,
  s.bw4,
  s.b__gray80,
  s.mt2,
  s.of_hidden,
  { borderRadius: 16, elevation: 0, shadowOpacity: 0 },
];
/** As wide as its tab. The white border leaves a pill that keeps its distance from the bar on every side. */
const indicator: StyleProp<ViewStyle> = [
  s.bg_primary,
  s.b__white,
  s.h_100,
  { borderWidth: 8, borderRadius: 20 },
];

const TabSelector = <TabRoute extends Route>({
  tabs = [],
  textStyle,
  options,
  ...rest
}: Props<TabRoute>) => {
  if (tabs.length < 2) return null;

  const renderLabel = ({ route }: { route: TabRoute }) => (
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
      indicatorStyle={indicator}
    />
  );
};

/** The tab bar of a tab view. One tab needs none. */
export const LMTabSelector = memo(TabSelector) as typeof TabSelector;
