import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppSelector } from '#/core/state/hooks';
import { sizes } from '#/core/styles/tachyons';
import { getIsLoyaltyFetching } from '../selectors';

/** Time for the sections that have just loaded to find their places. */
const DELAY = 1000;
/** Longer than the app's own scrolling takes. */
const OWN_SCROLL = 1500;

interface Params {
  setParams: (params: { scrollTo: undefined }) => void;
}

/** Brings the section that a caller names to the top of the screen, until the consumer scrolls. */
export const useScrollToSection = (scrollTo?: string) => {
  const navigation = useNavigation<Params>();
  const isFetching = useAppSelector(getIsLoyaltyFetching);
  const { top } = useSafeAreaInsets();
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const ownScrollEnd = useRef(0);
  const [contentHeight, setContentHeight] = useState(0);
  const offers = useRef<View>(null);
  const giftCards = useRef<View>(null);
  const benefits = useRef<View>(null);
  const bonusPoints = useRef<View>(null);

  /** Measured only now: a browser doesn't tell when a view has moved. */
  const scroll = useEffectEvent((section: View) =>
    section.measureInWindow((_x, y, _width, height) => {
      // Who has nothing to show there has no place either.
      if (!height) return;
      ownScrollEnd.current = Date.now() + OWN_SCROLL;
      scrollView.current?.scrollTo({ y: offset.current + y - top - sizes.pa3, animated: true });
    }),
  );
  const findSection = useEffectEvent((name = '') => {
    const sections: Record<string, RefObject<View | null>> = {
      offers,
      giftCards,
      benefits,
      bonusPoints,
    };
    return Object.hasOwn(sections, name) ? sections[name].current : null;
  });

  useEffect(() => {
    const section = findSection(scrollTo);
    if (!section || isFetching) return undefined;
    const timer = setTimeout(() => scroll(section), DELAY);
    return () => clearTimeout(timer);
  }, [scrollTo, isFetching, contentHeight]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    if (scrollTo && Date.now() > ownScrollEnd.current)
      navigation.setParams({ scrollTo: undefined });
  };
  return {
    sections: { offers, giftCards, benefits, bonusPoints },
    scrollProps: {
      ref: scrollView,
      onScroll,
      onContentSizeChange: (_width: number, height: number) => {
        if (scrollTo) setContentHeight(height);
      },
    },
  };
};
