import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { CardBrandMark } from '#/features/paying/cards/components/CardBrandMark';
import type { CardRecord } from '#/features/paying/cards/types';
import { getCardLabel, getShortExpiry } from '../cardTexts';
import { AmexNotice } from './AmexNotice';
import { CardNumber } from './CardNumber';

interface Props {
  card: CardRecord;
  style?: StyleProp<ViewStyle>;
  showPreferredLabel?: boolean;
  /** The row of wallet pay follows, and closes the block. */
  isApplePayPossibleAndUsable?: boolean;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  /** A card of an unsupported brand can't be pressed. */
  onPress?: (card: CardRecord) => void;
  /** Adds a checkbox. */
  onSelect?: (card: CardRecord) => void;
  selected?: boolean;
}

const faded: ViewStyle = { opacity: 0.5 };

export const PaymentListItem = ({ card, onPress, onSelect, selected, ...look }: Props) => {
  const open = onPress && card.isValid ? () => onPress(card) : undefined;
  return (
    <MethodRow
      logo={
        <View style={!card.isValid && faded}>
          <CardBrandMark card={card} />
        </View>
      }
      name={<CardNumber card={card} />}
      detail={getShortExpiry(card)}
      note={onSelect ? null : <AmexNotice card={card} />}
      badge={
        look.showPreferredLabel ? t('cards.cardListItem.cardInteraction.preferred') : undefined
      }
      selectable={Boolean(onSelect)}
      mark={
        <LMCheckbox
          accessibilityLabel={getCardLabel(card)}
          selected={selected}
          onPress={() => onSelect?.(card)}
        />
      }
      hasChevron={Boolean(open)}
      roundTop={look.isFirstItem}
      roundBottom={look.isLastItem && !look.isApplePayPossibleAndUsable}
      onPress={open}
      style={look.style}
      testID="paymentListItem"
    />
  );
};
