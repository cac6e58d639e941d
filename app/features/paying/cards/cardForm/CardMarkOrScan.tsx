import { createElement, type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { isLargePhone } from '#/core/helpers/screen';
import { cardSVGIcons } from '#/core/icons/cardSVGIcons';
import { FlatCameraIcon } from '#/core/icons/FlatCameraIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { toBrandCode } from './cardFormHelpers';

const FADE_DURATION = 1000;

interface FadeInProps {
  /** Shown at once. */
  isImmediate?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Stays unseen for half of its time, so that nothing flickers while a number is typed. */
const FadeIn = ({ isImmediate = false, style, children }: FadeInProps) => {
  const [fade] = useState(() => new Animated.Value(isImmediate ? 1 : 0));
  useEffect(() => {
    if (isImmediate) return;
    Animated.timing(fade, {
      toValue: 1,
      duration: FADE_DURATION,
      useNativeDriver: !isWeb,
    }).start();
    // oxlint-disable-next-line react/exhaustive-deps -- it only counts when this is first shown
  }, []);
  const opacity = fade.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] });
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};

interface BrandMarkProps {
  brand: string;
  style?: StyleProp<ViewStyle>;
}

export const BrandMark = ({ brand, style }: BrandMarkProps) => (
  <FadeIn style={style}>{createElement(cardSVGIcons(toBrandCode(brand)))}</FadeIn>
);

interface Props {
  brand: string | null;
  onScan: () => void;
}

/** At the end of the number: the card's brand, or until it is known the way to the camera. */
export const CardMarkOrScan = ({ brand, onScan }: Props) => {
  const [hadBrand, setHadBrand] = useState(Boolean(brand));
  if (brand && !hadBrand) setHadBrand(true);
  if (brand) return <BrandMark brand={brand} />;
  return (
    <FadeIn isImmediate={!hadBrand}>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={onScan}
        style={[s.aic, isLargePhone ? s.flx_row : s.flx_col_reverse]}
        testID="scanCardBtn"
      >
        <LMText
          I18nId="cards.cardForm.scanCard"
          maxFontSizeMultiplier={1.25}
          style={[s.f7, s.b, s.tc, s.secondary, isLargePhone ? s.mr1 : { maxWidth: 64 }]}
        />
        <FlatCameraIcon size={16} color={palette.secondary} />
      </Pressable>
    </FadeIn>
  );
};
