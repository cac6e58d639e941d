import type { StyleProp, TextStyle } from 'react-native';

import type { CardRecord } from '../../cards/types';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';

export const AmexNotice = ({ card, style }: { card: CardRecord; style?: StyleProp<TextStyle> }) =>
  !card.isValid && card.brand === 'AMEX' ? (
    <LMText I18nId="errors.amexNotEligible" style={[s.f7, s.accessory5, style]} />
  ) : null;
