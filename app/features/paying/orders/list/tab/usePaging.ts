import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useThrottledCallback } from 'use-debounce';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getShowInternalHardship } from '#/features/account/consumer/selectors';
import { listOrdersWithApiFilter } from '../../actions';
import type { OrderState } from '../../orderEnums';
import { getOrdersState } from '../../selectors';

/** Points from the end at which the next page is asked for. */
const REACH = 100;
const SAMPLING = 400;

const isCloseToEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - REACH;

const getMayPage = (state: RootState) => {
  const { isFetching, isFetchingEnabled, errorMessage } = getOrdersState(state);
  return !isFetching && isFetchingEnabled && !errorMessage && !getShowInternalHardship(state);
};

/** Loads the next page of a list whose end is in sight. Gives the handlers for its scroll view. */
export const usePaging = (filter: OrderState | undefined, rowCount: number) => {
  const dispatch = useAppDispatch();
  const mayPage = useAppSelector(getMayPage);
  const isFocused = useIsFocused();
  // Each scroll that finds the end is good for one page.
  const [arrival, setArrival] = useState<object>();
  const served = useRef<object>(undefined);
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(Infinity);
  // Nobody can scroll a list that doesn't fill the screen.
  const isShort = contentHeight <= height + 1;

  useEffect(() => {
    const isNearEnd = arrival !== undefined && arrival !== served.current;
    if (!(isNearEnd || isShort) || !mayPage || !isFocused) return;
    served.current = arrival;
    if (filter && rowCount > 0) dispatch(listOrdersWithApiFilter(true, filter));
  }, [arrival, dispatch, filter, isFocused, isShort, mayPage, rowCount]);

  const sample = useThrottledCallback(setArrival, SAMPLING);
  return {
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      sample(isCloseToEnd(event.nativeEvent) ? {} : undefined);
    },
    onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
    onContentSizeChange: (_width: number, size: number) => setContentHeight(size),
  };
};
