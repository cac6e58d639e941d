import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getDynamicHeight, getStatusBarOffset } from '#/core/helpers/screen';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { dropShadowStyle } from '#/core/styles/dropShadowStyle';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  hero: ReactNode;
  onBack: () => void;
  children: ReactNode;
  /** Stays below the page. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const HERO_HEIGHT = getDynamicHeight(280, 400);

const PINNED = [0];
const OVERLAP = sizes.f1;
const FADE = 10;

// A scroll view lifts its pinned header to 10.
const panel: ViewStyle = {
  marginTop: -OVERLAP,
  zIndex: 11,
  overflow: 'hidden',
  borderTopLeftRadius: sizes.f3,
  borderTopRightRadius: sizes.f3,
};

/** Android draws what is lifted above its neighbours, whatever their order. */
const liftedToo: ViewStyle = { elevation: dropShadowStyle.elevation };

/** The content slides over the hero, and then under a white header. */
export const HeroPage = ({ hero, onBack, children, footer, style }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y;
  });
  const shownAt = HERO_HEIGHT - OVERLAP - getStatusBarOffset() - top;
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [shownAt - FADE, shownAt], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <View style={[s.flx_i, style]}>
      <Animated.ScrollView
        bounces={false}
        contentContainerStyle={footer ? undefined : { paddingBottom: bottom }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={PINNED}
      >
        <View>{hero}</View>
        <View style={panel}>{children}</View>
      </Animated.ScrollView>
      {footer}
      <View pointerEvents="box-none" style={[s.absolute, s.w_100, { paddingTop: top }]}>
        <Animated.View
          pointerEvents="none"
          style={[s.absolute_fill, s.bg_white, dropShadowStyle, fade]}
        />
        <LMBackButton color={palette.black} onPress={onBack} style={[s.asfs, liftedToo]} />
      </View>
    </View>
  );
};
