/*
 * Draws a grey placeholder with the outline of a challenge card: a square for the logo, two lines
 * for text and a row of overlapping circles for the team. It takes its width and height from the
 * offer card sizes and needs no data.
 */
import { View, type ViewStyle } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s, sizes } from '#/core/styles/tachyons';
import { OFFER_IMAGE_CARD_HEIGHT, OFFER_IMAGE_CARD_WIDTH } from '../../offers/sizes';

/**
 * The numbers serve as both React keys and positions in the row; how many there are is fixed and
 * says nothing about a real team's size.
 */
const MEMBERS = [0, 1, 2, 3];

const card: ViewStyle = { width: OFFER_IMAGE_CARD_WIDTH };
const box: ViewStyle = { height: OFFER_IMAGE_CARD_HEIGHT, rowGap: sizes.pa2 };
/**
 * Half the side as radius makes a circle. From the second one on, each is pulled 10 to the left
 * over the one before; the first stays at the edge.
 */
const member = (index: number): ViewStyle => ({
  borderRadius: sizes.f3 / 2,
  marginLeft: index > 0 ? -10 : 0,
});

/** The place of a challenge that can be joined. */
export const LoyaltyGPCCardLoading = () => (
  <View style={card}>
    <View style={[s.ba, s.b__gray90, s.br3, s.pa2, box]}>
      <View style={[s.flx_i, s.aic, s.jcc]}>
        <LMHorizontalLoader width={sizes.f1} height={sizes.f1} />
      </View>
      <LMHorizontalLoader width="100%" height={sizes.f8} />
      <LMHorizontalLoader width="100%" height={sizes.f8} />
      <View style={[s.flx_row, s.jcc]}>
        {MEMBERS.map(index => (
          <LMHorizontalLoader
            key={index}
            width={sizes.f3}
            height={sizes.f3}
            style={member(index)}
          />
        ))}
      </View>
    </View>
  </View>
);
