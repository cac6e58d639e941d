/*
 * Shows the ads of one slot as a horizontal row of pages that can turn by themselves.
 * `useAutoScroll` supplies scrolling props for the list and the page number for the dots, and
 * learns from the visibility sensor whether the row is in sight. Pages that come into view fire
 * their impression, and a countdown that ends asks for the slot's ads again. Cell width, snapping
 * and item layout all rest on `PAGE_STRIDE` and must change together.
 */
import { useCallback, useState } from 'react';
import {
  FlatList,
  type ListRenderItemInfo,
  type StyleProp,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';

import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { listAdBySlot } from '../actions';
import { VIEWABILITY_CONFIG } from '../constants';
import { fireImpression } from '../tracking';
import type { AdEventRecord } from '../types';
import { CarouselAd } from './CarouselAd';
import { ADMOB_HEIGHT, BANNER_HEIGHT, LIST_INSET, PAGE_STRIDE } from './geometry';
import { useAutoScroll } from './useAutoScroll';
import { useOncePerCountdown } from './useOncePerCountdown';
import { VisibilitySensor } from './VisibilitySensor';

export interface AdSlotProps {
  slotName: string;
  /** The list's. */
  style?: StyleProp<ViewStyle>;
  marginHorizontal?: number;
  isAutoScrolling?: boolean;
  showIndicator?: boolean;
}

interface Props extends AdSlotProps {
  events: AdEventRecord[];
  hasDoneFirstFetch: boolean;
  bounces: boolean;
  spotlightVideoEnabled: boolean;
  containsAdmob: boolean;
}

// A browser snaps to where a cell starts, so the first inset lies inside the cells.
const page = { width: PAGE_STRIDE, left: LIST_INSET, alignItems: 'center' } as const;
/**
 * `left` shifts the cells without altering their layout, so the room for it is added here: the
 * content is as long as all strides plus two insets.
 */
const content = { paddingRight: 2 * LIST_INSET };

/**
 * Ads without an id get their index, such as `#2`, and so count as different from one another; two
 * with the same id share a key.
 */
const keyOf = ({ adId }: AdEventRecord, index: number) => String(adId ?? `#${index}`);

/**
 * Known offsets let the list scroll to a page that isn't rendered yet.
 */
const getItemLayout = (_events: unknown, index: number) => ({
  length: PAGE_STRIDE,
  offset: PAGE_STRIDE * index,
  index,
});

const impressionCounter = () => {
  const fired = new Set<string | undefined>();
  return ({ viewableItems }: { viewableItems: ViewToken<AdEventRecord>[] }) => {
    for (const { item } of viewableItems) {
      // An impression URL fires once per carousel, however often its page returns.
      if (fired.has(item.impressionUrl)) continue;
      fired.add(item.impressionUrl);
      fireImpression(item.impressionUrl);
    }
  };
};

export const AdCarousel = ({
  slotName,
  style,
  marginHorizontal = 0,
  isAutoScrolling = true,
  showIndicator = false,
  events,
  hasDoneFirstFetch,
  bounces,
  spotlightVideoEnabled,
  containsAdmob,
}: Props) => {
  const dispatch = useAppDispatch();
  // `useState` keeps the first result of the factory, so the set and the handler last as long as
  // the carousel; `FlatList` doesn't allow `onViewableItemsChanged` to change while mounted.
  const [countImpressions] = useState(impressionCounter);
  const onTimeEnd = useOncePerCountdown(
    useCallback(() => dispatch(listAdBySlot(slotName)), [dispatch, slotName]),
  );
  // Two events with id 7 give one key, so a row of just those doesn't turn by itself.
  const hasSeveralAds = new Set(events.map(keyOf)).size > 1;
  const paging = useAutoScroll(
    events.length,
    isAutoScrolling && hasDoneFirstFetch && hasSeveralAds,
  );

  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<AdEventRecord>) => (
      <View style={page}>
        <CarouselAd
          event={item}
          position={index}
          slotName={slotName}
          height={containsAdmob ? ADMOB_HEIGHT : BANNER_HEIGHT}
          marginHorizontal={marginHorizontal}
          spotlightVideoEnabled={spotlightVideoEnabled}
          onTimeEnd={onTimeEnd}
        />
      </View>
    ),
    [slotName, containsAdmob, marginHorizontal, spotlightVideoEnabled, onTimeEnd],
  );

  // Stays below the hooks, which must run in the same order on every render.
  if (events.length === 0) return null;
  return (
    <VisibilitySensor onChange={paging.onVisibilityChange}>
      <FlatList
        {...paging.listProps}
        data={events}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        initialNumToRender={2}
        horizontal
        showsHorizontalScrollIndicator={false}
        pagingEnabled
        snapToInterval={PAGE_STRIDE}
        decelerationRate="fast"
        bounces={bounces}
        scrollEventThrottle={16}
        viewabilityConfig={VIEWABILITY_CONFIG}
        onViewableItemsChanged={countImpressions}
        contentContainerStyle={content}
        style={style}
        testID={`ads-${slotName}`}
      />
      {showIndicator && events.length > 1 ? (
        <View style={[s.aic, s.mt1]} testID="adPageDots">
          <LMPageIndicator
            totalPages={events.length}
            activePage={paging.pageNumber}
            scrollX={paging.scrollX}
            scrollWidth={PAGE_STRIDE}
            animated={!paging.isScrolling}
          />
        </View>
      ) : null}
    </VisibilitySensor>
  );
};
