import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { outlined } from '../screen/styles';
import type { GhostCardOrderDetails } from './types';

interface RowProps {
  card: GhostCardOrderDetails['card'];
  transaction: GhostCardOrderDetails['transactions'][number];
}

const Row = ({ card, transaction }: RowProps) => {
  const state = transaction.state.toLowerCase();
  const isDeclined = state === 'declined';
  const date = dateFormatter.formatAs(
    transaction.createdTime,
    'MMMM D YYYY',
    dateFormatter.FORMAT_TYPE.LONG,
  );
  return (
    <View style={[s.flx_row, s.mt3]}>
      <View style={[s.flx_i, s.mr2]}>
        <LMText style={[s.f6, s.b]}>
          {card.type.toUpperCase()} •••• {card.last4}
        </LMText>
        <LMText style={[s.f6, s.gray40]}>{transaction.cardAcceptorName}</LMText>
        {date ? <LMText style={[s.f7, s.b, s.gray40]}>{date}</LMText> : null}
      </View>
      <View style={s.aife}>
        <LMText style={[s.f6, s.b, isDeclined && s.accessory5]}>
          {formatMoney(transaction.amount)}
        </LMText>
        {isDeclined || state === 'pending' ? (
          <LMText
            I18nId={`orders.ghostCardOrderDetails.transactions.states.${state}`}
            style={[s.f7, s.b, isDeclined ? s.accessory5 : s.secondary]}
          />
        ) : null}
      </View>
    </View>
  );
};

export const Transactions = ({ card, transactions }: GhostCardOrderDetails) => (
  <View style={[s.bg_white, s.pa3, s.mt3, outlined]}>
    <LMText
      I18nId="orders.ghostCardOrderDetails.transactions.title"
      accessibilityRole="header"
      style={[s.f5, s.b]}
    />
    {transactions.map((transaction, position) => (
      <Row key={position} card={card} transaction={transaction} />
    ))}
  </View>
);
