/*
 * Lays out the storefront page: header bar, scrolling content and the "Shop now" bar. The scroll
 * view feeds one animated offset, which fades the header, and a boolean for being near the top,
 * which picks light or dark status bar and arrow. Content depends on the store: with one the
 * profile shows, with only an id StorefrontsLoading fetches it, and the sections are rendered in
 * both cases. Drags on the scroll view move the "Shop now" bar, through the state that useCtaSlide
 * splits between the two.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
  type ViewStyle,
} from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { LMStatusBar } from '#/core/sharedComponents/progress/LMStatusBar';
import { s } from '#/core/styles/tachyons';
import { openStore } from '../openStore';
import { StorefrontSections } from '../sections/StorefrontSections';
import { logStorefrontErrorEvent } from '../storefrontAnalytics';
import type { StorefrontStore, StorefrontVisit } from '../types';
import { useStorefront } from '../useStorefront';
import { CTA_HEIGHT, ShopNowBar, useCtaSlide } from './ShopNowBar';
import { HEADER_THRESHOLD, StorefrontHeaderBar } from './StorefrontHeaderBar';
import { StorefrontProfile } from './StorefrontProfile';
import { StorefrontsLoading } from './StorefrontsLoading';

interface Props {
  storeId: string;
  store?: StorefrontStore;
  visit: StorefrontVisit;
  onBack: () => void;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * The padding lets the last section scroll clear of the "Shop now" bar. Growing to the full height
 * keeps a short page white, as the black overscroll view lies behind it.
 */
const page: ViewStyle = { flexGrow: 1, paddingBottom: CTA_HEIGHT };
/** Shows above the banner while the page is pulled down. */
const overscroll: ViewStyle = { height: '30%' };

/**
 * The value and its handler are made once, in state initialisers, and live as long as the screen.
 * A value made anew on a render would lose the offset and cut the header off from the scroll view.
 */
const useHeaderScroll = () => {
  const [scrollY] = useState(() => new Animated.Value(0));
  const [isAtTop, setIsAtTop] = useState(true);
  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: !isWeb,
      // Runs in JavaScript beside the animation, and causes a render only when the boolean flips.
      // With a window 400 wide the limit is 172 / 3, so 57 still counts as the top and 58 doesn't.
      listener: ({ nativeEvent }: ScrollEvent) =>
        setIsAtTop(nativeEvent.contentOffset.y < HEADER_THRESHOLD / 3),
    }),
  );
  // A browser reports once more after a scroll, and an offset of 0 if the page is covered by then.
  const followWhileShown = (event: ScrollEvent) => {
    // A covered page measures 0 high, which tells its report from a real scroll to the top.
    // Without the test the header would turn clear on a page that is still scrolled down.
    if (event.nativeEvent.layoutMeasurement.height > 0) follow(event);
  };
  return { scrollY, isAtTop, onScroll: isWeb ? followWhileShown : follow };
};

export const StorefrontsScreen = ({ storeId, store, visit, onBack }: Props) => {
  const isFocused = useIsFocused();
  // Looked up by id, so the storefront can be requested before the store itself is known.
  const storefront = useStorefront(storeId);
  const { scrollY, isAtTop, onScroll } = useHeaderScroll();
  const { dragHandlers, ...slide } = useCtaSlide();
  // Without a store there is no banner for white to show against.
  const isLight = isAtTop && Boolean(store);

  // The bar is on screen even while the store loads or has failed, so a press without a store must
  // do nothing. The offer's address itself goes out as hasOffer, with null turned into undefined.
  const onCtaClick = () => {
    if (!store) return;
    openStore(store, visit, {
      actionArea: 'CTA',
      isFavorite: store.favorite,
      hasOffer: store.offerUrl ?? undefined,
    });
  };
  // The header comes before the scroll view in the tree and stays above it by its zIndex. The
  // black view has none, so the later scroll view covers it until the page is pulled down.
  return (
    <View style={[s.flx_i, s.bg_white, s.of_hidden]}>
      {isFocused ? <LMStatusBar barStyle={isLight ? 'light-content' : 'dark-content'} /> : null}
      <StorefrontHeaderBar
        store={store}
        analytics={visit.analytics}
        scrollY={scrollY}
        isLight={isLight}
        onBack={onBack}
      />
      <View style={[s.absolute, s.w_100, s.bg_black, overscroll]} />
      <Animated.ScrollView
        {...dragHandlers}
        contentContainerStyle={[s.bg_white, page]}
        onScroll={onScroll}
        scrollEventThrottle={1}
        showsVerticalScrollIndicator={false}
        testID="storefront"
      >
        {store ? <StorefrontProfile store={store} storefront={storefront} visit={visit} /> : null}
        {storeId && !store ? (
          <StorefrontsLoading
            storeId={storeId}
            logErrorEvent={reason => logStorefrontErrorEvent(store, visit, reason)}
          />
        ) : null}
        <StorefrontSections storeId={storeId} store={store} storefront={storefront} visit={visit} />
      </Animated.ScrollView>
      <ShopNowBar {...slide} onPress={onCtaClick} />
    </View>
  );
};
