/*
 * Shows banners in a row that snaps from one to the next and can advance by itself.
 * `BannerCarousel` takes the feature flags from the store and passes them to `BannerList`, which
 * does the layout. `useAutoAdvance` holds the current page: the list reports its scrolling through
 * `follow`, a drag calls `stop`, and the hook moves the list through `scrollTo`. The editor's
 * configuration at the end limits the list to ten banners.
 */
import { useRef } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';

import {
  getIsAutoScrollBannerCarouselsEnabled,
  getIsBannerCarouselV2,
} from '#/core/featureFlags/selectors';
import { isWeb } from '#/core/helpers/platform';
import { remScale } from '#/core/helpers/remScale';
import { isEmptyString } from '#/core/helpers/strings';
import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { useAutoAdvance } from '#/core/sharedComponents/containers/useAutoAdvance';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { named, STYLED_LEAF, switchInput, textInput } from '../editor/inputs';
import type { ContentBlockConfig, EditorOptions } from '../types';
import { Banner, BANNER_ASPECT_RATIO, BannerInputs, type BannerProps } from './Banner';

export interface BannerCarouselProps {
  banners?: BannerProps[];
  aspectRatio?: number;
  context?: string;
  isAutoScroll?: boolean;
  title?: string;
  /** Seconds between two advances. */
  animationDuration?: number;
}

const NO_BANNERS: BannerProps[] = [];

export const BannerList = ({
  banners = NO_BANNERS,
  aspectRatio,
  context = 'Banner Carousel on App Native Landing Page',
  isAutoScroll = false,
  title,
  animationDuration,
  isBannerCarouselV2,
}: BannerCarouselProps & { isBannerCarouselV2: boolean }) => {
  const list = useRef<FlatList<BannerProps>>(null);
  const screenWidth = useWindowDimensions().width;
  // Called before the return for an empty list, so that the order of hooks stays the same when
  // banners arrive later. A missing duration or one of 0 becomes 5 seconds.
  const { page, follow, stop } = useAutoAdvance({
    count: banners.length,
    isOn: isAutoScroll,
    seconds: animationDuration || 5,
    // The ref is empty until the list is mounted, and then the call does nothing.
    scrollTo: index => list.current?.scrollToIndex({ index }),
  });
  if (banners.length === 0) return null;

  // The widths below depend on each other. On a screen 400 wide with a `remScale()` of 16, a
  // banner among several is 372.8 wide with margins of 3.6, which makes 380, just the snapping
  // distance of `screenLess(1.25)`. Changing one number without the others makes the row stop off
  // centre.
  const screenLess = (rems: number) => screenWidth - rems * remScale();
  const hasPages = banners.length > 1;
  const width = screenLess(hasPages ? 1.7 : 1.5);
  // With it one banner is as far from the next as the list snaps.
  const marginHorizontal = 0.225 * remScale();
  const length = screenLess(1.5);

  // The side padding centres the first banner: 10 plus the margin of 3.6 in the example above.
  // Pages are counted by `screenLess(2)`, 368 there, a little less than a snap, so an offset of
  // 380 is surely page 1 despite rounding. `getItemLayout` lets `scrollToIndex` reach banners that
  // aren't rendered yet. The carousel's ratio, context and design are spread after the item and
  // override the banner's own.
  const row = (
    <FlatList
      ref={list}
      data={banners}
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={screenLess(1.25)}
      decelerationRate="fast"
      contentContainerStyle={{ paddingHorizontal: (screenWidth - width) / 2 - marginHorizontal }}
      keyExtractor={(_, index) => `BannerCarousel${index}`}
      getItemLayout={(_, index) => ({ length, offset: index * length, index })}
      onScroll={({ nativeEvent }) =>
        follow(Math.floor((nativeEvent.contentOffset.x + 1) / screenLess(2)))
      }
      onScrollBeginDrag={stop}
      // A browser tells of no drags.
      onTouchMove={isWeb ? stop : undefined}
      renderItem={({ item }) => (
        <View style={[{ width, marginHorizontal }, isBannerCarouselV2 && [s.pt1, s.mb2]]}>
          <Banner {...item} {...{ aspectRatio, context, isBannerCarouselV2 }} />
        </View>
      )}
      testID="bannerCarousel"
    />
  );
  // The older look shows the row alone; title and page dots belong to V2.
  if (!isBannerCarouselV2) return <View style={s.mv2}>{row}</View>;
  return (
    <View style={s.mt2}>
      {isEmptyString(title) ? null : (
        <LMText accessibilityRole="header" style={[s.f4, s.b, s.black, s.mh3, s.mb2]}>
          {title}
        </LMText>
      )}
      {row}
      {hasPages ? (
        <View style={[s.aic, s.pt2, { marginTop: -10 }]}>
          <LMPageIndicator totalPages={banners.length} activePage={page} animated={false} />
        </View>
      ) : null}
    </View>
  );
};

/**
 * Advancing takes both the block's own switch and the feature flag, so the flag can stop it for
 * all carousels of this kind.
 */
export const BannerCarousel = (props: BannerCarouselProps) => {
  const mayAdvance = useAppSelector(getIsAutoScrollBannerCarouselsEnabled);
  const isV2 = useAppSelector(getIsBannerCarouselV2);
  return (
    <BannerList
      {...props}
      isAutoScroll={props.isAutoScroll && mayAdvance}
      isBannerCarouselV2={isV2}
    />
  );
};

// The editor runs this from its text: it may name nothing outside itself.
const keepTenBanners = (options: EditorOptions) => {
  const banners = options.get('banners') as unknown[] | undefined;
  if (!banners || banners.length <= 10) return;
  // The first ten stay, so an eleventh added at the end is the one to go.
  options.set('banners', banners.slice(0, 10));
  // Where there is no global `alert`, the list is cut without a message.
  (globalThis as { alert?: (text: string) => void }).alert?.('Maximum banner items is 10');
};

/**
 * The duration is chosen from 1 to 20 seconds. Its default of 5 equals the fallback in
 * `BannerList`.
 */
export const generateConfig = (): ContentBlockConfig => ({
  ...named('Banner Carousel'),
  ...STYLED_LEAF,
  hideFromInsertMenu: false,
  inputs: [
    BANNER_ASPECT_RATIO,
    {
      name: 'banners',
      friendlyName: 'Banners',
      type: 'list',
      required: true,
      subFields: BannerInputs,
      helperText: 'Maximum banner items is 10',
      onChange: keepTenBanners,
    },
    switchInput('isAutoScroll', false, {
      friendlyName: 'Auto scroll',
      required: true,
      advanced: true,
    }),
    {
      name: 'animationDuration',
      friendlyName: 'Duration between auto scroll',
      type: 'text',
      defaultValue: 5,
      enum: Array.from({ length: 20 }, (_, index) => index + 1),
      required: true,
      advanced: true,
    },
    textInput('title'),
  ],
});
