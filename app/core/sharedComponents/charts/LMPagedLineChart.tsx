import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';
import { LMPageIndicator } from '../cards/LMPageIndicator';
import type { LineChartProps } from './LineChart.types';
import { LineChart } from './LMLineChart';

interface Props extends Omit<LineChartProps, 'width'> {
  startOnLastPage?: boolean;
}

const POINTS_PER_PAGE = 6;

export const getPageCount = (pointCount: number) =>
  Math.max(Math.ceil(pointCount / POINTS_PER_PAGE), 1);

/** A line chart of several screens' width. No screen has one yet. */
export const LMPagedLineChart = ({ startOnLastPage = false, data, ...chart }: Props) => {
  const { width } = useWindowDimensions();
  const pageCount = getPageCount(data.length);
  const startPage = startOnLastPage ? pageCount - 1 : 0;
  const [activePage, setActivePage] = useState(startPage);
  const [scrollX] = useState(() => new Animated.Value(startPage * width));
  const pager = useRef<ScrollView>(null);

  const [opensAtEnd] = useState(startOnLastPage);
  useEffect(() => {
    if (!opensAtEnd) return undefined;
    // The pager has a size only after this turn.
    const timer = setTimeout(() => pager.current?.scrollToEnd({ animated: false }));
    return () => clearTimeout(timer);
  }, [opensAtEnd]);

  return (
    <View>
      <Animated.ScrollView
        ref={pager}
        horizontal
        bounces={false}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: !isWeb,
          listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
            setActivePage(Math.floor((nativeEvent.contentOffset.x + 1) / width)),
        })}
      >
        <LineChart {...chart} data={data} width={width * pageCount} />
      </Animated.ScrollView>
      {pageCount > 1 ? (
        <View style={[s.asc, s.mt2]}>
          <LMPageIndicator
            totalPages={pageCount}
            activePage={activePage}
            scrollX={scrollX}
            scrollWidth={width}
          />
        </View>
      ) : null}
    </View>
  );
};
