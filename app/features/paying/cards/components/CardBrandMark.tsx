import { createElement } from 'react';
import type { ViewStyle } from 'react-native';

import { cardSVGIcons } from '#/core/icons/cardSVGIcons';
import { LMApplePayButtonManager } from '#/core/sharedComponents/buttons/LMApplePayButtonManager';
import type { CardRecord } from '../types';

const walletMark: ViewStyle = { width: 50, height: 30 };

export const CardBrandMark = ({ card }: { card: Pick<CardRecord, 'brand' | 'method'> }) =>
  card.method === 'APPLE_PAY' ? (
    <LMApplePayButtonManager buttonTypeStyle="plainWhiteOutline" style={walletMark} />
  ) : (
    createElement(cardSVGIcons(card.brand))
  );
