/*
 * Puts the loyalty banner and the category's own events into one horizontal list that moves by
 * itself. useAutoAdvance picks the moment and the index, and the list scrolls there. With no
 * events nothing is drawn.
 */
import { useRef } from 'react';
import { FlatList, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';

import { useAutoAdvance } from '#/core/sharedComponents/containers/useAutoAdvance';
import { useAppSelector } from '#/core/state/hooks';
import { getLoyaltyEventByCategory } from '#/features/rewards/loyalty/selectors';
import { getPromoEventsByCategory } from '../selectors';
import type { ShapedPromoEvent } from '../types';
import { PromoEvent } from './PromoEvent';

interface Props {
  categoryId: string;
  style?: StyleProp<ViewStyle>;
  marginHorizontal?: number;
}

const SECONDS = 10;
/**
 * Shared, so that a category without events needs no new array on each render.
 */
const NONE: ShapedPromoEvent[] = [];

const keyOf = ({ id }: ShapedPromoEvent) => id;

/** The shop's own banners, which turn by themselves. The loyalty program's is the first. */
export const PromoEventsContainer = ({ categoryId, style, marginHorizontal }: Props) => {
  const list = useRef<FlatList<ShapedPromoEvent>>(null);
  const { width } = useWindowDimensions();
  // The inner function is called inside the selector, so the hook compares the event itself and
  // not a function.
  const loyaltyEvent = useAppSelector(state => getLoyaltyEventByCategory(state)(categoryId));
  const ownEvents = useAppSelector(getPromoEventsByCategory)[categoryId] ?? NONE;
  const hasDoneFirstFetch = useAppSelector(state => state.promoEvents.hasDoneFirstFetch);
  const events = loyaltyEvent ? [loyaltyEvent, ...ownEvents] : ownEvents;

  // Stays off until the first listing has ended, whether it succeeded or failed.
  useAutoAdvance({
    count: events.length,
    isOn: hasDoneFirstFetch,
    seconds: SECONDS,
    // The ref is empty while no list is drawn, hence the optional call.
    scrollTo: index => list.current?.scrollToIndex({ index }),
  });

  // getItemLayout lets scrollToIndex reach pages that aren't rendered yet: at a width of 375,
  // index 2 lies at 750. Swiping is turned off, so only the timer moves the list.
  return events.length > 0 ? (
    <FlatList
      ref={list}
      horizontal
      data={events}
      keyExtractor={keyOf}
      getItemLayout={(_events, index) => ({ length: width, offset: width * index, index })}
      renderItem={({ item }) => (
        <PromoEvent event={item} categoryId={categoryId} marginHorizontal={marginHorizontal} />
      )}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={style}
      testID={`promoEvents-${categoryId}`}
    />
  ) : null;
};
