import { Pressable, StyleSheet, View } from 'react-native';
import type { NavigationState, Route } from 'react-native-tab-view';

import { s } from '#/core/styles/tachyons';

interface Props {
  navigationState: NavigationState<Route>;
  jumpTo: (key: string) => void;
}

export const DOTS_HEIGHT = 44;

const styles = StyleSheet.create({
  area: { width: 24, height: DOTS_HEIGHT },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

/** They can be pressed, for those who can't swipe. */
export const PageDots = ({ navigationState: { routes, index }, jumpTo }: Props) => (
  <View accessibilityRole="tablist" style={[s.flx_row, s.jcc]}>
    {routes.map(({ key, title }, position) => (
      <Pressable
        key={key}
        accessibilityLabel={title}
        accessibilityRole="tab"
        aria-selected={position === index}
        onPress={() => jumpTo(key)}
        style={[s.aic, s.jcc, styles.area]}
      >
        <View style={[styles.dot, position === index ? s.bg_black : s.bg_gray80]} />
      </Pressable>
    ))}
  </View>
);
