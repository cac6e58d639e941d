import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { afterInteractions } from '#/core/helpers/afterInteractions';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { captureException } from '#/platform/measuring/crashReporting';
import type { AdEventRecord } from '../types';
import { BANNER_WIDTH } from './geometry';

const PAGE_TIME = 5000;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Follows a carousel's page, and turns it while the carousel is in sight and left alone. */
export const useAutoScroll = (totalPages: number, mayScroll: boolean) => {
  const list = useRef<FlatList<AdEventRecord>>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const [pageNumber, setPageNumber] = useState(0);
  const [isLeftAlone, setIsLeftAlone] = useState(false);
  const isScrolling = useIsFocused() && mayScroll && isLeftAlone;

  const turnPage = useEffectEvent(() => {
    const nextPage = (pageNumber + 1) % totalPages;
    setPageNumber(nextPage);
    try {
      list.current?.scrollToIndex({ index: nextPage });
    } catch (error) {
      const extra = { totalPages, nextPage, pageNumberRef: nextPage, pageNumber };
      captureException(error, { extra });
    }
  });

  useEffect(() => {
    if (!isScrolling) return undefined;
    let timer: ReturnType<typeof setInterval> | undefined;
    const callOff = afterInteractions(() => {
      amplitudeClient.logEvent('app-homepage-banner Auto-scrolled');
      timer = setInterval(() => turnPage(), PAGE_TIME);
    });
    return () => {
      callOff();
      clearInterval(timer);
    };
  }, [isScrolling]);

  const followOffset = ({ nativeEvent }: ScrollEvent) =>
    setPageNumber(Math.max(Math.floor((nativeEvent.contentOffset.x + 1) / BANNER_WIDTH), 0));

  return {
    pageNumber: Math.min(pageNumber, totalPages - 1),
    scrollX,
    isScrolling,
    onVisibilityChange: setIsLeftAlone,
    listProps: {
      ref: list,
      onScroll: (event: ScrollEvent) => {
        scrollX.setValue(event.nativeEvent.contentOffset.x);
        if (!isScrolling) followOffset(event);
      },
      onScrollBeginDrag: () => {
        amplitudeClient.logEvent('app-homepage-banner User-swiped');
        setIsLeftAlone(false);
      },
      onScrollEndDrag: () => setIsLeftAlone(true),
      // A swipe glides on to its page after the timer has started again.
      onMomentumScrollEnd: followOffset,
    },
  };
};
