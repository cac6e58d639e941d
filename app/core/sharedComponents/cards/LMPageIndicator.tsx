import { Animated, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  totalPages: number;
  activePage?: number;
  /** The scroll offset of the pages, along which the active bar moves. */
  scrollX?: Animated.Value;
  scrollWidth?: number;
  animated?: boolean;
}

const GAP = 2;
const SHORT = 4;
const LONG = 16;
const STEP = SHORT + 2 * GAP;

const bar: ViewStyle = { height: 4, borderRadius: 2, marginHorizontal: GAP };

export const LMPageIndicator = ({
  totalPages,
  activePage = 0,
  scrollX,
  scrollWidth,
  animated = true,
}: Props) => {
  const active = Math.max(activePage, 0);
  return (
    <View style={s.flx_row}>
      {Array.from({ length: totalPages }, (_, page) => (
        <View key={page} style={[s.bg_black, bar, { width: page === active ? LONG : SHORT }]} />
      ))}
      {animated && scrollX && scrollWidth && totalPages > 1 ? (
        <Animated.View
          style={[
            s.absolute,
            s.bg_black,
            bar,
            {
              width: LONG,
              zIndex: 1,
              transform: [
                {
                  translateX: scrollX.interpolate({
                    inputRange: [0, scrollWidth * (totalPages - 1)],
                    outputRange: [0, STEP * (totalPages - 1)],
                    extrapolate: 'clamp',
                  }),
                },
              ],
            },
          ]}
        />
      ) : null}
    </View>
  );
};
