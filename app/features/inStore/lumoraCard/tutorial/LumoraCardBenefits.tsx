/*
 * Shows the benefit rows, which fade in one after the other once showContent turns true. The rows
 * are laid out from the start but stay transparent, so nothing shifts when they appear. When the
 * last fade ends, the parent is told through animationCompleted and can go on with its own
 * entrance.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { LumoraCardEducationDiscoverNewIcon } from '#/core/icons/LumoraCardEducationDiscoverNewIcon';
import { LumoraCardEducationFastIcon } from '#/core/icons/LumoraCardEducationFastIcon';
import { LumoraCardEducationFavStoresIcon } from '#/core/icons/LumoraCardEducationFavStoresIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { play, timed } from './timed';

const ROWS = [
  [LumoraCardEducationFastIcon, 'POS.card.lumoraCard.educationCardBenefits.fastSetup'],
  [LumoraCardEducationFavStoresIcon, 'POS.card.lumoraCard.educationCardBenefits.favStores'],
  [
    LumoraCardEducationDiscoverNewIcon,
    'POS.card.lumoraCard.educationCardBenefits.discoverDealsOffers',
  ],
] as const;

interface Props {
  showContent: boolean;
  /** Called once the last row is in. */
  animationCompleted: () => void;
}

export const LumoraCardBenefits = ({ showContent, animationCompleted }: Props) => {
  const [opacities] = useState(() => ROWS.map(() => new Animated.Value(0)));
  // Kept out of the effect's dependencies: a parent that passes a new function on each render
  // would otherwise restart the fades.
  const complete = useEffectEvent(animationCompleted);
  useEffect(() => {
    if (!showContent) return undefined;
    // Each row waits 300 ms and fades for 100 ms, so the three take 1200 ms in all.
    const rows = opacities.map(opacity => timed(opacity, 1, 300, 100));
    // The returned stop runs on unmount or when showContent changes, and a stopped run doesn't
    // report completion.
    return play(Animated.sequence(rows), () => complete());
  }, [showContent, opacities]);

  return (
    <View style={!showContent && s.o_0}>
      {ROWS.map(([Drawing, textId], row) => (
        <Animated.View key={textId} style={[s.flx_row, s.aic, s.mb3, { opacity: opacities[row] }]}>
          <View aria-hidden style={[s.bg_gray96, s.br4, isShortPhone ? s.pa2 : s.pa3]}>
            <Drawing size={isShortPhone ? 44 : 60} />
          </View>
          <LMText I18nId={textId} style={[s.flx_i, s.f5, s.b, s.ml3]} />
        </Animated.View>
      ))}
    </View>
  );
};
