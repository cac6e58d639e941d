import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { createScrollProps, resetSearchBarAnimation } from '../scrollValues';

/** What both generations of the feed give their list: the header follows it, and a press on the tab leads to its top. */
export const useShopList = <Item>() => {
  const scrollRef = useRef<FlatList<Item>>(null);
  const [scrollProps] = useState(createScrollProps);
  useScrollToTop(scrollRef);
  useEffect(resetSearchBarAnimation, []);
  return { ref: scrollRef, ...scrollProps, showsVerticalScrollIndicator: false };
};
