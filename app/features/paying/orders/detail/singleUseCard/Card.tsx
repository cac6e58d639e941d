import { Image, View } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { cardImages } from '#/core/icons/cardImages';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { outlined } from '../screen/styles';
import type { GhostCardOrderDetails } from './types';

export const Card = ({ usage, limit, finalized, card }: GhostCardOrderDetails) => (
  <View style={[s.bg_white, s.pa3, outlined]}>
    <LMText
      I18nId="orders.ghostCardOrderDetails.card.title"
      accessibilityRole="header"
      style={[s.f5, s.b]}
    />
    <LMText style={[s.f2, s.b, s.mt2]}>
      {formatMoney(usage)}
      {finalized ? null : (
        <LMText style={[s.f5, s.normal, s.gray40]}> / {formatMoney(limit)}</LMText>
      )}
    </LMText>
    <LMText I18nId="orders.ghostCardOrderDetails.card.amountUsed" style={[s.f6, s.gray40]} />
    <View style={[s.flx_row, s.aic, s.jcsb, s.mt3]}>
      <LMText style={s.f5}>•••• {card.last4}</LMText>
      <Image accessibilityLabel={card.type} source={cardImages(card.type.toUpperCase())} />
    </View>
  </View>
);
