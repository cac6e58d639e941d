import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { SHOP_CARD_WIDTH } from '../shopLayoutConstants';
import type { StoreView } from './types';

interface Props {
  view: StoreView;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const corners: ViewStyle = { borderRadius: 12 };
const cardWidth: ViewStyle = { width: SHOP_CARD_WIDTH };

export const widthOf = (isFeatured?: boolean) => (isFeatured ? s.w_100 : cardWidth);

/** The store's button. Badges and hearts stand beside it, since a button can't hold another. */
export const CardBody = ({ view: { store, onPress, disabled }, style, children }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={store.name}
    activeOpacity={0.85}
    disabled={disabled}
    onPress={onPress}
    style={[s.bg_white, s.of_hidden, corners, style]}
    testID="storeCard"
  >
    {children}
  </TouchableOpacity>
);
