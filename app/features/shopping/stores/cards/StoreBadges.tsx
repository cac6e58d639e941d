import { type Insets, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { CardBadgeColour, LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { s } from '#/core/styles/tachyons';
import type { StoreView } from './types';

/** Hardly upwards, where the other badge or the name stands. */
export const OFFER_HIT_SLOP: Insets = { top: 1, left: 10, right: 10, bottom: 10 };

export const PILL: ViewStyle = { borderRadius: 36 };

const pillText: TextStyle = { flexShrink: 1 };

/** A press goes through it to the card. */
export const AppOnlyBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none">
    <LMCardBadge i18nId="ghostCard.appOnlyBadge" isStoreCardV1 style={style} />
  </View>
);

interface OfferPillProps {
  badge: NonNullable<StoreView['offerBadge']>;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const OfferPill = ({
  badge,
  hitSlop = OFFER_HIT_SLOP,
  style,
  textStyle,
}: OfferPillProps) => (
  <LMCardBadge
    text={badge.text}
    onPress={badge.onPress}
    color={CardBadgeColour.Gray}
    showBadgeArrow
    hitSlop={hitSlop}
    style={[PILL, { maxWidth: '100%' }, style]}
    textStyle={[pillText, s.pv1, textStyle]}
    testID="offerBadge"
  />
);
