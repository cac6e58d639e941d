import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { getLineHeightForFont, s, sizes } from '#/core/styles/tachyons';

const COPIES = 10;
const DELAY = 2000;
const DRIFT = { duration: 50_000, easing: Easing.linear };
const nameStyle = { fontSize: 2 * sizes.f0, lineHeight: 2 * getLineHeightForFont('f0') };

/** The tier's name again and again, in a row that drifts slowly aside and back. */
export const TierBand = ({ tierName }: { tierName: string }) => {
  const [nameWidth, setNameWidth] = useState(0);
  const offset = useSharedValue(0);
  const drifting = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    if (nameWidth === 0) return;
    const start = offset.get();
    const end = -(COPIES - 1) * nameWidth;
    const drift = withSequence(withTiming(end, DRIFT), withTiming(start, DRIFT));
    offset.set(withDelay(DELAY, withRepeat(drift, -1)));
  }, [nameWidth, offset]);

  return (
    <View style={s.of_hidden}>
      <Animated.View style={[s.flx_row, { width: COPIES * nameWidth, minWidth: '100%' }, drifting]}>
        {Array.from({ length: COPIES }, (_, index) => (
          <LMText
            key={index}
            aria-hidden={index > 0}
            numberOfLines={1}
            onLayout={
              index === 0 ? ({ nativeEvent }) => setNameWidth(nativeEvent.layout.width) : undefined
            }
            style={[s.b, { flexShrink: 0 }, nameStyle]}
          >
            {`${tierName}\u00A0`}
          </LMText>
        ))}
      </Animated.View>
    </View>
  );
};
