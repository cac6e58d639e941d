/*
 * Supplies a bar with a button at the bottom of the page and the hook that slides it. The hook's
 * drag handlers go to the page's scroll view, and its offset and `isAway` go to the bar.
 */
import { useRef, useState } from 'react';
import { Animated, Easing, type ScrollViewProps } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';

/**
 * Both the bar's height and the distance it slides, so that it leaves by exactly its own height.
 */
export const CTA_HEIGHT = 60;

/** A drag further down the page brings the button in; any other takes it away. */
export const useCtaSlide = () => {
  // The initializer runs once, so renders share one animated value.
  const [offset] = useState(() => new Animated.Value(0));
  const [isAway, setIsAway] = useState(false);
  const dragStart = useRef(0);

  const dragHandlers: Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'> = {
    onScrollBeginDrag: ({ nativeEvent }) => {
      dragStart.current = nativeEvent.contentOffset.y;
    },
    onScrollEndDrag: ({ nativeEvent }) => {
      // A drag from 200 to 260 brings the bar in; one from 200 to 150, or back to 200, sends it
      // away.
      const isToAppear = nativeEvent.contentOffset.y > dragStart.current;
      setIsAway(!isToAppear);
      Animated.timing(offset, {
        toValue: isToAppear ? 0 : CTA_HEIGHT,
        duration: 300,
        easing: Easing.elastic(0.8),
        useNativeDriver: !isWeb,
        isInteraction: true,
      }).start();
    },
  };
  return { offset, isAway, dragHandlers };
};

interface Props {
  offset: Animated.Value;
  /**
   * Set as the slide starts, so screen readers lose the bar before it is out of sight.
   */
  isAway: boolean;
  onPress: () => void;
}

export const ShopNowBar = ({ offset, isAway, onPress }: Props) => (
  <Animated.View
    aria-hidden={isAway}
    style={[
      s.absolute,
      s.bottom_0,
      s.w_100,
      s.ph3,
      s.jcc,
      s.bg_white,
      { height: CTA_HEIGHT, transform: [{ translateY: offset }] },
    ]}
  >
    <LMButton
      I18nId="storefronts.cta"
      type="primary-dark"
      semiRounded
      onPress={onPress}
      style={s.mv0}
      textStyle={{ fontSize: 16 }}
      testID="storefrontCta"
    />
  </Animated.View>
);
