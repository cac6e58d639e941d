import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { useAppSelector } from '#/core/state/hooks';
import { softShadow } from '#/core/styles/softShadow';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getLumoraCardImage } from '#/features/inStore/lumoraCard/art/getLumoraCardImage';

/** How much of the card shows. */
export const CARD_HEIGHT = 48;

const SLIDE_DURATION = 1000;

interface Props {
  loading: boolean;
  overlapHeight: number;
  isActiveMember: boolean;
}

/** The top edge of the card, which slides up once the amount is known. */
export const CardStrip = ({ loading, overlapHeight, isActiveMember }: Props) => {
  const country = useAppSelector(getCountryCode);
  const width = useWindowDimensions().width - 2 * sizes.pa3;
  const [offset] = useState(() => new Animated.Value(CARD_HEIGHT));

  useEffect(() => {
    if (loading) return;
    Animated.timing(offset, {
      toValue: overlapHeight,
      duration: SLIDE_DURATION,
      useNativeDriver: !isWeb,
    }).start();
  }, [loading, offset, overlapHeight]);

  const art = getLumoraCardImage('lumoraCard', country, undefined, isActiveMember);
  if (!art) return null;
  const height = width * (isActiveMember ? 198 / 327 : 192 / 343);
  return (
    <Animated.View
      aria-hidden
      style={[s.mt4, s.mh3, styles.corners, softShadow, { transform: [{ translateY: offset }] }]}
      testID="cardStrip"
    >
      <View style={[s.of_hidden, styles.corners, { height: CARD_HEIGHT }]}>
        <Image source={art.image} style={{ width, height }} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  corners: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
