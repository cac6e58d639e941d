import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import type { DrawnPoint } from './LineChart.types';

const bubble: ViewStyle = {
  borderRadius: 6,
  padding: 5,
  shadowColor: 'black',
  shadowOpacity: 0.2,
  shadowOffset: { width: 0, height: 5 },
  shadowRadius: 6,
};
const pointer: ViewStyle = {
  width: 6,
  height: 6,
  bottom: -3,
  transform: [{ rotate: '45deg' }],
};

/** A bubble above a point. Unseen until it knows its own size. */
export const ChartTooltip = (point: DrawnPoint) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { x, y, datum } = point;
  const lift = datum.hideValueLabel ? 0 : size.height - 6;
  return (
    <View
      pointerEvents="box-none"
      style={[
        s.absolute,
        s.aic,
        {
          left: x - size.width / 2 - 10,
          top: y - size.height - 22 - lift,
          width: size.width ? size.width + 20 : undefined,
          opacity: size.width ? 1 : 0,
        },
      ]}
    >
      <View style={[s.absolute, s.bg_black, pointer]} />
      <View onLayout={event => setSize(event.nativeEvent.layout)} style={[s.bg_black, bubble]}>
        {datum.renderTooltip?.(point)}
      </View>
    </View>
  );
};
