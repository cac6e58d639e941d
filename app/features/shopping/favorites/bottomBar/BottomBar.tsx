import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, use, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isWeb } from '#/core/helpers/platform';
import { TAB_BAR_HEIGHT } from '#/core/navigation/tabBarHeight';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsFavoritesInBudgetingMode } from '../selectors';

const SLIDE = {
  delay: 800,
  duration: 500,
  easing: Easing.inOut(Easing.ease),
  useNativeDriver: !isWeb,
};

interface BarProps {
  isVisible?: boolean;
  children?: ReactNode;
}

interface Props extends BarProps {
  style?: StyleProp<ViewStyle>;
  height?: number;
  /** Measures itself, and stays still when it starts visible. */
  isPrimary?: boolean;
}

/** Slides out of view and back. Only a primary bar that stands still takes room in the layout. */
export const BottomBar = ({
  style,
  height = 0,
  isVisible = false,
  isPrimary = false,
  children,
}: Props) => {
  const [position] = useState(() => new Animated.Value(0));
  const [measured, setMeasured] = useState<number>();
  const [wasVisible, setWasVisible] = useState(isVisible);
  const [isAnimating, setIsAnimating] = useState(!isPrimary);
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    setIsAnimating(true);
  }

  useEffect(() => {
    if (!isAnimating) return undefined;
    const slide = Animated.timing(position, { ...SLIDE, toValue: isVisible ? 1 : 0 });
    slide.start(({ finished }) => finished && isVisible && setIsAnimating(false));
    return () => slide.stop();
  }, [position, isAnimating, isVisible]);

  const barHeight = measured ?? height;
  const standsStill = isPrimary && isVisible && !isAnimating;
  const sliding = !standsStill && {
    marginTop: -barHeight,
    height: barHeight > 0 ? barHeight : undefined,
    transform: [
      { translateY: position.interpolate({ inputRange: [0, 1], outputRange: [barHeight, 0] }) },
    ],
  };
  // One view for both forms: another one would make the tab bar anew.
  return (
    <Animated.View
      aria-hidden={!isVisible}
      onLayout={isPrimary ? event => setMeasured(event.nativeEvent.layout.height) : undefined}
      style={[style, s.bg_white, sliding]}
      testID={isPrimary ? 'primaryBottomBar' : 'secondaryBottomBar'}
    >
      {children}
    </Animated.View>
  );
};

export const useTabBarHeight = () => {
  const { bottom } = useSafeAreaInsets();
  return use(BottomTabBarHeightContext) || TAB_BAR_HEIGHT + bottom;
};

const PrimaryBottomBar = (props: BarProps) => <BottomBar {...props} isPrimary />;

/** Takes the place of the tab bar. */
export const SecondaryBottomBar = (props: BarProps) => (
  <BottomBar {...props} height={useTabBarHeight()} />
);

const PrimaryWrapper = ({ children }: Pick<BarProps, 'children'>) => (
  <PrimaryBottomBar isVisible={!useAppSelector(getIsFavoritesInBudgetingMode)}>
    {children}
  </PrimaryBottomBar>
);

BottomBar.Primary = PrimaryBottomBar;
BottomBar.Secondary = SecondaryBottomBar;
BottomBar.PrimaryWrapper = PrimaryWrapper;
