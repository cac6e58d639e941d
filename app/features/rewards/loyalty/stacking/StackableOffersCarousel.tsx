import { useRef, useState } from 'react';
import { Animated, FlatList, useWindowDimensions, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { useAutoAdvance } from '#/core/sharedComponents/containers/useAutoAdvance';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getGroupedStackableOffers, getNuvraAffiliateOffers, getOffers } from '../offers/selectors';
import { StackableOffersSection } from './StackableOffersSection';

const SECONDS = 6;

/** A page for each merchant whose offers can be combined. */
export const StackableOffersCarousel = () => {
  const { groupedStackableOffers: groups } = useAppSelector(getGroupedStackableOffers);
  const hasFailed = useAppSelector(
    state => !!(getOffers(state).errorMessage || getNuvraAffiliateOffers(state).errorMessage),
  );
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<(typeof groups)[number]>>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const { page, isAuto, follow, stop, goOn } = useAutoAdvance({
    count: hasFailed ? 0 : groups.length,
    isOn: true,
    seconds: SECONDS,
    scrollTo: index => list.current?.scrollToIndex({ index }),
  });
  if (groups.length === 0 || hasFailed) return null;

  const hasPages = groups.length > 1;
  return (
    <View>
      <FlatList
        ref={list}
        testID="stackableOffersPages"
        data={groups}
        horizontal
        scrollEnabled={hasPages}
        showsHorizontalScrollIndicator={false}
        pagingEnabled
        decelerationRate="fast"
        initialNumToRender={2}
        keyExtractor={({ merchantName }) => merchantName}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          scrollX.setValue(contentOffset.x);
          follow(Math.floor((contentOffset.x + 1) / width));
        }}
        onScrollBeginDrag={stop}
        onScrollEndDrag={goOn}
        // A browser tells of no drags.
        onTouchMove={isWeb ? stop : undefined}
        onTouchEnd={isWeb ? goOn : undefined}
        renderItem={({ item }) => (
          <View style={{ width }}>
            <StackableOffersSection
              stackableOffers={item.offers}
              merchantName={item.merchantName}
            />
          </View>
        )}
        style={!hasPages && s.mb3}
      />
      {hasPages ? (
        <View style={[s.aic, s.mv3]}>
          <LMPageIndicator
            totalPages={groups.length}
            activePage={page}
            scrollX={scrollX}
            scrollWidth={width}
            animated={!isAuto}
          />
        </View>
      ) : null}
    </View>
  );
};
