/*
 * Plays the entrance of the new membership card and hands the card to CardReveal, together with
 * the opacities of header and footer. One set of animated values, made once per mount, is shared
 * by the timeline and the styles. A grey upright shape rises, then fades out while the card and
 * the header appear; the card then turns and lifts, and the footer comes last.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { play, timed } from '#/features/inStore/lumoraCard/tutorial/timed';
import { CARD, CardArt, CardReveal } from './CardReveal';

/**
 * The shape starts this far below the centre through its top margin, and a translation of -RISE
 * cancels that exactly.
 */
const RISE = CARD.height;
const LIFT = 40.75;

/** Upright, and one rise below the card's place. */
const shadow: ViewStyle = {
  position: 'absolute',
  width: CARD.height,
  height: CARD.width,
  left: '50%',
  top: '50%',
  marginLeft: -CARD.height / 2,
  marginTop: -CARD.width / 2 + RISE,
  borderRadius: sizes.br4,
  backgroundColor: palette.gray10,
};

/**
 * Maps progress from 0 to 1 onto a distance: halfway, between(value, 0, -40) gives -20.
 */
const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/**
 * The target and the delay swap places on their way to timed. A fade-out has to spell out the
 * delay first, as in show(value, 300, 0).
 */
const show = (value: Animated.Value, delay = 300, toValue = 1) => timed(value, toValue, delay, 500);

const makeValues = () => ({
  shadowRise: new Animated.Value(0),
  shadowOpacity: new Animated.Value(0),
  cardOpacity: new Animated.Value(0),
  headerOpacity: new Animated.Value(0),
  cardTurn: new Animated.Value(0),
  cardLift: new Animated.Value(0),
  footerOpacity: new Animated.Value(0),
});

/**
 * shadowOpacity is driven to 1 in the first step and to 0 in the second, so the two must stay in
 * separate steps of the sequence.
 */
const getEntrance = (values: ReturnType<typeof makeValues>) =>
  Animated.sequence([
    Animated.parallel([show(values.shadowRise), show(values.shadowOpacity, 225)]),
    Animated.parallel([
      show(values.shadowOpacity, 300, 0),
      show(values.cardOpacity),
      show(values.headerOpacity),
    ]),
    Animated.parallel([show(values.cardTurn, 600), show(values.cardLift, 600)]),
    show(values.footerOpacity),
  ]);

/** The new card is in the wallet. */
export const MembershipWelcome = (_props: { isCardAddedToWatch?: boolean }) => {
  // The function itself is passed, not its result, so the values are built only on the first
  // render and survive later ones.
  const [values] = useState(makeValues);
  // What play returns becomes the effect's cleanup.
  useEffect(() => play(getEntrance(values)), [values]);

  const turn = values.cardTurn.interpolate({
    inputRange: [0, 1],
    outputRange: ['90deg', '0deg'],
  });
  // The rotation stands before the lift, so the lift follows the card's own turned axis: at 90deg
  // it would move the card sideways, at 0deg straight up by LIFT.
  const card = (
    <>
      <Animated.View
        style={[
          shadow,
          {
            opacity: values.shadowOpacity,
            transform: [{ translateY: between(values.shadowRise, 0, -RISE) }],
          },
        ]}
      />
      <Animated.View
        style={[
          s.w_100,
          s.h_100,
          s.bg_black,
          {
            opacity: values.cardOpacity,
            transform: [{ rotate: turn }, { translateY: between(values.cardLift, 0, -LIFT) }],
          },
        ]}
      >
        <CardArt isOfMember />
      </Animated.View>
    </>
  );
  return (
    <CardReveal
      group="membership.welcome"
      headerOpacity={values.headerOpacity}
      footerOpacity={values.footerOpacity}
      card={card}
      cardStyle={{ marginTop: 2.5 * sizes.h2 }}
    />
  );
};
