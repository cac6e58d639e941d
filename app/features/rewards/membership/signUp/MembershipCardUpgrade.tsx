import { useEffect, useState } from 'react';
import { Animated, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CardUpgradeIcon } from '#/core/icons/CardUpgradeIcon';
import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { initiateRemoveCardCache } from '#/features/inStore/lumoraCard/actions';
import { timed } from '#/features/inStore/lumoraCard/tutorial/timed';
import { CARD, CardArt, CardReveal } from './CardReveal';

const SHADOW = { width: CARD.width / 2, height: CARD.height / 2 };
const SHADOW_SCALE = 1.75;
const SHADOW_RISE = SHADOW.height + sizes.h3;

/** It ends behind the card: its scale, which comes first, stretches its way up. */
const shadow: ViewStyle = {
  ...SHADOW,
  position: 'absolute',
  left: '50%',
  top: '50%',
  marginLeft: -SHADOW.width / 2,
  marginTop: -SHADOW.height / 2 + SHADOW_RISE * SHADOW_SCALE,
  borderRadius: sizes.br3,
  backgroundColor: palette.gray20,
};

const move = (value: Animated.Value, toValue: number, delay = 300) =>
  timed(value, toValue, delay, 300);

const makeValues = () => ({
  shadowScale: new Animated.Value(1),
  shadowRise: new Animated.Value(0),
  shadowOpacity: new Animated.Value(1),
  oldCardOpacity: new Animated.Value(0),
  oldCardScale: new Animated.Value(-1),
  newCardOpacity: new Animated.Value(0),
  textOpacity: new Animated.Value(0),
  toastOpacity: new Animated.Value(0),
});

const getSteps = (values: ReturnType<typeof makeValues>) => ({
  first: Animated.sequence([
    Animated.parallel([
      move(values.shadowScale, SHADOW_SCALE, 75),
      move(values.shadowRise, -SHADOW_RISE, 75),
    ]),
    Animated.parallel([
      move(values.shadowOpacity, 0),
      move(values.oldCardOpacity, 1),
      move(values.oldCardScale, 1),
    ]),
    Animated.parallel([
      move(values.oldCardScale, -1),
      move(values.oldCardOpacity, 0),
      move(values.newCardOpacity, 1),
    ]),
    move(values.textOpacity, 1),
  ]),
  last: move(values.toastOpacity, 1),
});

/** The card in the wallet becomes the membership's. */
export const MembershipCardUpgrade = () => {
  const dispatch = useAppDispatch();
  const [values] = useState(makeValues);

  useEffect(() => {
    const { first, last } = getSteps(values);
    first.start(({ finished }) => {
      // The next fetch must bring the new card, whether or not the toast is seen to its end.
      if (finished) last.start(() => dispatch(initiateRemoveCardCache()));
    });
    return () => {
      first.stop();
      last.stop();
    };
  }, [dispatch, values]);

  const card = (
    <>
      <Animated.View
        style={[
          shadow,
          {
            opacity: values.shadowOpacity,
            transform: [{ scale: values.shadowScale }, { translateY: values.shadowRise }],
          },
        ]}
      />
      <Animated.View
        style={[
          s.absolute_fill,
          { opacity: values.oldCardOpacity, transform: [{ scaleX: values.oldCardScale }] },
        ]}
      >
        <CardArt isOfMember={false} />
      </Animated.View>
      <Animated.View style={[s.absolute_fill, { opacity: values.newCardOpacity }]}>
        <CardArt isOfMember />
      </Animated.View>
    </>
  );
  return (
    <CardReveal
      group="membership.upgrade"
      headerOpacity={values.textOpacity}
      footerOpacity={values.textOpacity}
      card={card}
      cardStyle={{ marginTop: sizes.h2 }}
    >
      <Animated.View
        style={[
          { width: CARD.width + sizes.h1, maxWidth: '100%' },
          s.mt3,
          { opacity: values.toastOpacity },
        ]}
      >
        <LMMessage
          emphasis
          icon={<CardUpgradeIcon />}
          headline={t('membership.upgrade.message.title')}
          message={t('membership.upgrade.message.subTitle')}
          headlineStyle={s.white}
          bodyStyle={s.white}
          style={s.bg_gray10}
        />
      </Animated.View>
    </CardReveal>
  );
};
