import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { CardRecord } from '#/features/paying/cards/types';
import { getCardLabel } from '../cardTexts';

export const CardNumber = ({ card }: { card: CardRecord }) => (
  <LMText accessibilityLabel={getCardLabel(card)} style={[s.f5, !card.isValid && s.gray40]}>
    {`•••• ${card.truncatedNumber}`}
  </LMText>
);
