import { useDeferredValue, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDebouncedCallback } from 'use-debounce';

import { amplitudeClient } from '#/core/analytics/facade';
import { getHideFavoritesIconEnabled } from '#/core/featureFlags/selectors';
import { isWeb } from '#/core/helpers/platform';
import { isLargePhone } from '#/core/helpers/screen';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { exitApp } from '#/core/navigation/exitApp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { onHardwareBack } from '#/platform/system/backHandler';
import { CarouselPanel } from '../components/CarouselPanel';
import { allPages, createAccount, pagesWithoutFavourites } from '../pages/pages';
import { useDeviceInfoAlert } from '../useDeviceInfoAlert';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The offset may end a fraction short of a page's start. */
const getPage = ({ nativeEvent: { contentOffset, layoutMeasurement } }: ScrollEvent) =>
  Math.max(0, Math.floor((contentOffset.x + 1) / layoutMeasurement.width));

const useBackKey = (isGuest: boolean) => {
  const handleBack = useEffectEvent(() => {
    // With nothing to return to, the press is the app's to handle, and leaves it.
    if (exitApp(NavigationService.state())) return false;
    if (!isGuest) return isOnShow('onboarding');
    NavigationService.goBack();
    return true;
  });
  useEffect(() => onHardwareBack(() => handleBack()), []);
};

/** Presents the service to who opens the app for the first time. */
export const OnboardingContainer = () => {
  const { width } = useWindowDimensions();
  const hasNoFavourites = useAppSelector(getHideFavoritesIconEnabled);
  const pages = hasNoFavourites ? pagesWithoutFavourites : allPages;
  // The first page is on show before the others are drawn.
  const drawnPages = useDeferredValue(pages, pages.slice(0, 1));
  const [activePage, setActivePage] = useState(0);
  const logPage = (event: ScrollEvent) =>
    amplitudeClient.logEventWithProps('Viewed App Onboarding Welcome', {
      onboardingPage: pages[getPage(event)]?.name,
    });
  // Browsers don't tell when a swipe has come to rest.
  const logPageAtRest = useDebouncedCallback(logPage, 150);
  const [scrollX] = useState(() => new Animated.Value(0));
  const [followScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: !isWeb,
      listener: (event: ScrollEvent) => {
        setActivePage(getPage(event));
        if (isWeb) logPageAtRest(event);
      },
    }),
  );
  const pager = useRef<ScrollView>(null);
  const [pageHeight, setPageHeight] = useState<number>();
  const pressLogo = useDeviceInfoAlert();
  const isGuest = useAppSelector(getIsGuest);
  useBackKey(isGuest);

  useEffect(() => amplitudeClient.logEvent('Viewed Onboarding Screen'), []);

  const opacity = scrollX.interpolate({
    inputRange: [-1, width - 1],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={[s.flx_i, s.bg_gray96]}>
      <Animated.View style={[s.absolute_fill, s.bg_primary, { opacity }]} />
      <SafeAreaView edges={['top']} style={s.flx_i}>
        <LMLogo
          onPress={pressLogo}
          // A guest's back button stands at the left.
          style={[isGuest ? s.asc : s.ml3, s.mt3, isLargePhone ? s.mb4 : s.mb3, { width: 125 }]}
        />
        <Animated.ScrollView
          ref={pager}
          testID="onboardingPager"
          onLayout={event => setPageHeight(event.nativeEvent.layout.height)}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followScroll}
          onMomentumScrollEnd={logPage}
          style={s.flx_i}
        >
          {drawnPages.map(({ name, Page }) => (
            <Page key={name} style={[s.ph3, { width, height: pageHeight }]} />
          ))}
        </Animated.ScrollView>
        <View style={[s.aic, s.pv3]}>
          <LMPageIndicator
            totalPages={pages.length}
            activePage={activePage}
            scrollX={scrollX}
            scrollWidth={width}
          />
        </View>
      </SafeAreaView>
      <CarouselPanel
        showsEligibility={activePage === 0 || pages[activePage] === createAccount}
        onLeave={() => pager.current?.scrollTo({ x: 0, animated: false })}
      />
    </View>
  );
};
