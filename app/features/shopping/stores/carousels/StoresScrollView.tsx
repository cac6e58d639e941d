import { useEffect, useMemo, useRef, useState } from 'react';
import { Dimensions, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { getShopFeedForAuthEnabled } from '#/core/featureFlags/selectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s, sizes } from '#/core/styles/tachyons';
import { getRandomStoresWithLocations as getRandomFeedStores } from '#/features/shopping/feed/selectors';
import { StoreCard } from '../cards/StoreCard';
import { StoreCardLoading } from '../cards/StoreCardLoading';
import { StoreTile } from '../cards/StoreTile';
import { getRandomStoresWithLocations } from '../selectors';

interface Props {
  /** Turns its own pages, and takes no touches. */
  animated?: boolean;
  visible?: boolean;
  withBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

const PAGE_TIME = 1500;
const LAST_PAGE = 2;

const PLACE = { context: 'popular', categoryName: 'Popular' };
const FOR_SHOW = { displayFav: false, displayOffer: false, disabled: true };

const drawSample = (state: RootState, isFromFeed: boolean, count: number) =>
  isFromFeed
    ? getRandomFeedStores(count)(state).map((store, listPosition) => (
        <StoreTile
          key={store.id}
          {...FOR_SHOW}
          store={store}
          analytics={{ ...PLACE, listPosition }}
          style={s.mr2}
        />
      ))
    : getRandomStoresWithLocations(count)(state).map((item, position) => (
        <StoreCard key={item.id} {...FOR_SHOW} {...PLACE} {...{ item, position }} style={s.mr2} />
      ));

/** Some stores that have shops to walk into. The draw stays while more stores arrive. */
export const StoresScrollView = ({ animated, visible, withBorder, style }: Props) => {
  const store = useAppStore();
  const isFromFeed = useAppSelector(getShopFeedForAuthEnabled);
  const count = animated ? 6 : 12;
  const cards = useMemo(
    () => drawSample(store.getState(), isFromFeed, count),
    [store, isFromFeed, count],
  );

  const scroller = useRef<ScrollView>(null);
  const [pageWidth, setPageWidth] = useState(Dimensions.get('window').width);
  const [page, setPage] = useState(0);
  if (!visible && page > 0) setPage(0);
  const isTurning = animated && visible && cards.length > 0 && page < LAST_PAGE;
  useEffect(() => {
    const timer = isTurning ? setTimeout(() => setPage(page + 1), PAGE_TIME) : undefined;
    return () => clearTimeout(timer);
  }, [isTurning, page]);
  useEffect(() => {
    if (animated) scroller.current?.scrollTo({ x: page * pageWidth, animated: true });
  }, [animated, page, pageWidth]);

  return (
    <View
      onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width + 2 * sizes.pa3)}
      style={[s.pv3, s.pl3, withBorder && [s.ba, s.br3, s.b__strokeGray], style]}
    >
      <LMText
        I18nId="POS.card.addCardSuccess.storesTitle"
        accessibilityRole="header"
        semibold
        style={[s.f4, s.mb3]}
      />
      <View pointerEvents={animated ? 'none' : 'auto'}>
        <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
          {cards.length > 0
            ? cards
            : [0, 1].map(key => <StoreCardLoading key={key} style={s.mr2} />)}
        </ScrollView>
      </View>
    </View>
  );
};
