import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CompactMethodRow } from '#/core/sharedComponents/rows/CompactMethodRow';
import { s, sizes } from '#/core/styles/tachyons';
import { CardBrandMark } from '#/features/paying/cards/components/CardBrandMark';
import { CardInteraction } from '#/features/paying/cards/components/CardInteraction';
import type { CardRecord } from '#/features/paying/cards/types';
import { getShortExpiry } from '../cardTexts';
import { AmexNotice } from '../components/AmexNotice';
import { CardNumber } from '../components/CardNumber';

interface Props {
  card: CardRecord;
  onPress: (token: string) => void;
  selected: boolean;
  /** Every card but the selected one can be deleted. */
  editMode: boolean;
  onCardDelete: (token: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Only widens the margins. */
  showPreferredLabel?: boolean;
}

/** Over the row, not in it: a screen reader can't reach a button inside another. */
const corner: ViewStyle = { position: 'absolute', top: 0, right: sizes.ph3, height: 2 * sizes.h2 };

export const PaymentCardListItem = ({ card, selected, editMode, ...props }: Props) => {
  const showsDelete = editMode && !selected;
  return (
    <View style={[props.showPreferredLabel && s.mv2, props.style]}>
      <CompactMethodRow
        logo={<CardBrandMark card={card} />}
        name={<CardNumber card={card} />}
        detail={getShortExpiry(card)}
        selectable
        selected={selected}
        disabled={!card.isValid}
        mark={<View style={{ width: showsDelete ? sizes.w3 : sizes.w2 }} />}
        onPress={() => props.onPress(card.token)}
        testID="paymentCardListItem"
      />
      <AmexNotice card={card} style={[s.ph3, s.pb2]} />
      <View style={[s.jcc, corner, { pointerEvents: showsDelete ? 'auto' : 'none' }]}>
        <CardInteraction
          selected={selected}
          disabled={!card.isValid}
          showsDelete={showsDelete}
          onDelete={() => props.onCardDelete(card.token)}
        />
      </View>
    </View>
  );
};
