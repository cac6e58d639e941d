import type { CardRecord } from '../../cards/types';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
import { getCardLabel } from '../cardTexts';

export const CardNumber = ({ card }: { card: CardRecord }) => (
  <LMText accessibilityLabel={getCardLabel(card)} style={[s.f5, !card.isValid && s.gray40]}>
    {`•••• ${card.truncatedNumber}`}
  </LMText>
);
