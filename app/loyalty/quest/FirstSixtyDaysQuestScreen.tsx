/*
 * Lays out the quest screen: a pinned hero, a white panel that scrolls up over it, a header that
 * fades in once the panel has covered the hero, and a footer outside the scroll view. One animated
 * value, the scroll offset, drives the header. The quest is read once here and handed to both the
 * content and the footer, so the two can't disagree.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getCountryCode } from '../../consumer/selectors';
import { getStatusBarOffset } from '../../helpers/screen';
import { goBackOnce } from '../../navigation/goBackOnce';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { LMBackButton } from '../../sharedComponents/buttons/LMBackButton';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { softShadow } from '../../styles/softShadow';
import { s, sizes } from '../../styles/tachyons';
import { QuestContent } from './QuestContent';
import { QuestFooter } from './QuestFooter';
import { QuestHero } from './QuestHero';
import { useQuest } from './useQuest';
import { useQuestProgressLoad } from './useQuestLoads';

/**
 * Index of the scroll view's first child, the hero, which stays put while the panel moves over it.
 * Put another child in front and that one would be pinned instead.
 */
const PINNED = [0];
const HERO_HEIGHT = 250;

/** What there is to do in the first sixty days, how much of it is done, and the way into the sweepstakes. */
export const FirstSixtyDaysQuestScreen = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const country = useAppSelector(getCountryCode);
  const quest = useQuest(country);
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Kept in state with a lazy initialiser, so the same value lasts as long as the screen does. A
  // new one on a later render would cut the header off from the scroll position.
  const [scrollY] = useState(() => new Animated.Value(0));
  // Made once, and bound to the `scrollY` above. With the native driver the offset is followed
  // without a trip through JavaScript, which limits it to properties such as opacity; layout
  // properties like height can't be driven this way.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true }),
  );
  useQuestProgressLoad(country);

  /** Here the panel's edge reaches the top. */
  const threshold = (width * 280) / 400 - sizes.f1 - getStatusBarOffset() - top;
  // Fades over the last 10 points before the threshold: 0 up to there, 0.5 at 5 points short, 1 at
  // the threshold. Clamping holds the ends, or the opacity would run on below 0 and above 1.
  const opacity = scrollY.interpolate({
    inputRange: [threshold - 10, threshold],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // Drawn twice, in the hero and in the fading header, so there is a way back both before and
  // after the panel covers the hero.
  const backButton = (
    <LMBackButton color={palette.black} onPress={() => goBackOnce(navigation)} style={s.asfs} />
  );
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <Animated.ScrollView
        bounces={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={PINNED}
        style={s.bg_white}
        testID="questPage"
      >
        <View style={styles.hero}>
          <QuestHero />
          <View style={[s.absolute, { top }]}>{backButton}</View>
        </View>
        <View style={[s.bg_white, s.pa3, styles.panel]}>
          <QuestContent country={country} quest={quest} />
        </View>
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="box-none"
        style={[
          s.absolute,
          s.w_100,
          s.bg_white,
          softShadow,
          styles.header,
          { opacity, paddingTop: top },
        ]}
      >
        {backButton}
      </Animated.View>
      <QuestFooter country={country} quest={quest} />
    </View>
  );
};

/**
 * The stacking order matters: the pinned hero at 10, the panel at 11 so that it slides over the
 * hero, the header at 12 above both. The panel's negative margin pulls it up onto the hero, which
 * then shows behind the rounded corners.
 */
const styles = StyleSheet.create({
  hero: { height: HERO_HEIGHT },
  // A scroll view lifts its pinned header to 10.
  panel: {
    marginTop: -sizes.f1,
    borderTopLeftRadius: sizes.f3,
    borderTopRightRadius: sizes.f3,
    zIndex: 11,
  },
  header: { top: 0, maxHeight: 100, zIndex: 12 },
});
