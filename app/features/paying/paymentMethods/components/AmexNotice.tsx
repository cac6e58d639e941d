import type { StyleProp, TextStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { CardRecord } from '#/features/paying/cards/types';

export const AmexNotice = ({ card, style }: { card: CardRecord; style?: StyleProp<TextStyle> }) =>
  !card.isValid && card.brand === 'AMEX' ? (
    <LMText I18nId="errors.amexNotEligible" style={[s.f7, s.accessory5, style]} />
  ) : null;
