import type { ReactNode } from 'react';
import { Image, View, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getCountryCode } from '../../../consumer/selectors';
import { getStatusBarOffset } from '../../../helpers/screen';
import { LMBackButton } from '../../../sharedComponents/buttons/LMBackButton';
import { useAppSelector } from '../../../state/hooks';
import { dropShadowStyle } from '../../../styles/dropShadowStyle';
import { palette } from '../../../styles/palette';
import { s, sizes } from '../../../styles/tachyons';
import { getHeroPicture, HERO_HEIGHT } from './hero';

interface Props {
  onBack: () => void;
  children: ReactNode;
}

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

/** The content slides over the picture, and then under a white header. */
export const ChallengeLayout = ({ onBack, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const picture = getHeroPicture(useAppSelector(getCountryCode));
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y;
  });
  const shownAt = HERO_HEIGHT - OVERLAP - getStatusBarOffset() - top;
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [shownAt - FADE, shownAt], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <View style={[s.flx_i, s.bg_gray96]}>
      <Animated.ScrollView
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={PINNED}
        testID="gpcScroll"
      >
        <View style={{ height: HERO_HEIGHT }}>
          {picture ? <Image source={picture} style={[s.w_100, s.h_100]} /> : null}
        </View>
        <View style={panel}>{children}</View>
      </Animated.ScrollView>
      <View pointerEvents="box-none" style={[s.absolute, s.w_100, { paddingTop: top }]}>
        <Animated.View
          pointerEvents="none"
          style={[s.absolute_fill, s.bg_white, dropShadowStyle, fade]}
        />
        <LMBackButton color={palette.black} onPress={onBack} style={s.asfs} />
      </View>
    </View>
  );
};
