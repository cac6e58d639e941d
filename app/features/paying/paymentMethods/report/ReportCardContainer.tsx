import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector } from '#/core/state/hooks';
import type { CardRecord } from '#/features/paying/cards/types';
import { MethodsPage } from '../components/MethodsPage';
import { PaymentListItem } from '../components/PaymentListItem';
import { getConsumersPreferredKind } from '../selectors';

interface Props {
  canCancel?: boolean;
  /** The cards that may be reported. */
  data?: CardRecord[];
  /** The card that starts chosen. */
  token?: string;
}

export const ReportCardContainer = ({ data, token }: Props) => {
  // A link gives texts.
  const cards = Array.isArray(data) ? data : [];
  const paysByCard = useAppSelector(getConsumersPreferredKind) === 'CREDIT_CARD';
  const [tokens, setTokens] = useState(token ? [token] : []);
  const chosen = cards.filter(card => tokens.includes(card.token));

  const toggle = (card: CardRecord) =>
    setTokens(held =>
      held.includes(card.token) ? held.filter(one => one !== card.token) : [...held, card.token],
    );

  const confirm = () => {
    const isAllCards = chosen.length === cards.length;
    NavigationService.navigate('reportCardBottomSheet', {
      canCancel: true,
      isAllCards,
      data: chosen,
    });
    amplitudeClient.logEvent(
      isAllCards ? 'Remove All Cards Button Click' : 'Remove Partial Cards Button Click',
    );
  };

  return (
    <MethodsPage
      titleId="payments.reportCard.selectCards"
      button={
        <LMButton
          semiRounded
          buttonV2
          I18nId="orders.reportProblem.confirm"
          disabled={chosen.length === 0}
          onPress={confirm}
        />
      }
    >
      {cards.map((card, index) => (
        <PaymentListItem
          key={card.token}
          // A card of any brand can be reported: none is greyed.
          card={{ ...card, isValid: true }}
          isFirstItem={index === 0}
          isLastItem={index === cards.length - 1}
          showPreferredLabel={paysByCard && card.preferred}
          selected={chosen.includes(card)}
          onSelect={toggle}
        />
      ))}
    </MethodsPage>
  );
};
