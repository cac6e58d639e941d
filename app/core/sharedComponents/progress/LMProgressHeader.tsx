import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';
import { HIT_SLOP } from '../buttons/hitSlop';
import { LMCloseButton } from '../buttons/LMCloseButton';
import { LMStepBar } from './LMStepBar';

interface Props {
  title?: string;
  totalSteps?: number;
  currentStep?: number;
  /** Moves the title from under the step bar up into the row. */
  shrinkTitle?: boolean;
  onNavBack?: () => void;
  onCloseButton?: () => void;
  /** Takes the close button's place. */
  rightComponent?: ReactNode;
}

const EXPANDED_MARGIN = 50;
/** Tops of the title: under the step bar, and in the row. */
const EXPANDED_TOP = 84;
const SHRUNK_TOP = 8;
const BESIDE_CHEVRON = 32;

const row: ViewStyle = { height: 64 };
/** Puts the chevron on one line with the close button. */
const chevron: ViewStyle = { height: 40, justifyContent: 'center' };
const titleStyle: TextStyle[] = [s.ff_regular, s.b, s.black];

/** The header of a flow of several steps. */
export const LMProgressHeader = ({
  title,
  totalSteps = 4,
  currentStep = 1,
  shrinkTitle = false,
  onNavBack,
  onCloseButton,
  rightComponent,
}: Props) => {
  const { width } = useWindowDimensions();
  const [shrunk] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(shrunk, {
      toValue: shrinkTitle ? 1 : 0,
      duration: 300,
      useNativeDriver: false,
    });
    motion.start();
    return () => motion.stop();
  }, [shrunk, shrinkTitle]);

  const between = (expanded: number, small: number) =>
    shrunk.interpolate({ inputRange: [0, 1], outputRange: [expanded, small] });
  return (
    <Animated.View style={{ marginBottom: between(EXPANDED_MARGIN, 0) }}>
      <View style={[s.flx_row, s.aifs, row]}>
        {onNavBack ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('sharedComponents.back')}
            hitSlop={HIT_SLOP}
            onPress={onNavBack}
            style={chevron}
          >
            <ChevronIconThin color={palette.black} direction="left" />
          </Pressable>
        ) : null}
        <Animated.Text
          accessibilityRole="header"
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.3}
          numberOfLines={1}
          style={[
            titleStyle,
            s.absolute,
            s.top_0,
            {
              fontSize: between(sizes.f3, sizes.f5),
              lineHeight: between(lineHeights.f3, lineHeights.f5),
              width: between(width - sizes.f3, width - sizes.f0),
              transform: [
                { translateX: between(0, onNavBack ? BESIDE_CHEVRON : 0) },
                { translateY: between(EXPANDED_TOP, SHRUNK_TOP) },
              ],
            },
          ]}
        >
          {title}
        </Animated.Text>
        {onCloseButton && !rightComponent ? (
          <LMCloseButton
            small
            type="thicker"
            color={palette.black}
            onPress={onCloseButton}
            style={[s.top_1, s.right_0]}
          />
        ) : null}
        {rightComponent ? <View style={[s.absolute, s.right_0]}>{rightComponent}</View> : null}
      </View>
      <LMStepBar totalSteps={totalSteps} currentStep={currentStep} />
    </Animated.View>
  );
};
