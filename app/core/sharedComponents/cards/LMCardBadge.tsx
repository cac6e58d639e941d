import type { ReactNode } from 'react';
import {
  type Insets,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { RightArrowBadgeIcon } from '#/core/icons/RightArrowBadgeIcon';
import { s, sizes } from '#/core/styles/tachyons';
import { HIT_SLOP } from '../buttons/hitSlop';
import { LMText } from '../text/LMText';

export enum CardBadgeColour {
  Black = 'black',
  White = 'white',
  Gray = 'gray',
  Primary = 'primary',
  Translucent = 'translucent',
}

const LOOKS: Record<CardBadgeColour, { badge: ViewStyle; text?: TextStyle }> = {
  [CardBadgeColour.Black]: { badge: s.bg_black, text: s.white },
  [CardBadgeColour.White]: { badge: s.bg_white, text: s.black },
  [CardBadgeColour.Gray]: { badge: s.bg_gray96, text: s.black },
  [CardBadgeColour.Primary]: { badge: s.bg_primary },
  [CardBadgeColour.Translucent]: { badge: s.bg_black_50, text: s.white },
};

interface Props {
  i18nId?: string;
  text?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  hitSlop?: Insets;
  color?: CardBadgeColour;
  leftIcon?: ReactNode;
  showLeftIcon?: boolean;
  showBadgeArrow?: boolean;
  isSUP?: boolean;
  isStoreCardV1?: boolean;
  allowFontScaling?: boolean;
  testID?: string;
}

export const LMCardBadge = ({
  i18nId,
  text,
  onPress,
  disabled = false,
  style,
  textStyle,
  hitSlop = HIT_SLOP,
  color = CardBadgeColour.Black,
  leftIcon,
  showLeftIcon = true,
  showBadgeArrow = false,
  isSUP = false,
  isStoreCardV1 = false,
  allowFontScaling,
  testID,
}: Props) => {
  const look = LOOKS[color];
  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : undefined}
      disabled={disabled || !onPress}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[s.flx_row, s.jcc, s.aic, s.asfs, s.br2, s.mb1, look.badge, style]}
    >
      {leftIcon && showLeftIcon ? <View style={[s.ml1, s.aic, s.jcc]}>{leftIcon}</View> : null}
      <LMText
        I18nId={i18nId}
        allowFontScaling={allowFontScaling}
        numberOfLines={1}
        style={[
          s.b,
          s.f8,
          s.lh_f8,
          s.ph2,
          look.text,
          isStoreCardV1 && s.pv1,
          !showLeftIcon && s.ml0,
          textStyle,
        ]}
        testID={testID}
      >
        {text}
      </LMText>
      {showBadgeArrow ? (
        <RightArrowBadgeIcon
          color={look.text?.color}
          style={[{ marginBottom: 3 }, isSUP ? { marginRight: 1.25 * sizes.mr1 } : s.mr2]}
        />
      ) : null}
    </TouchableOpacity>
  );
};
