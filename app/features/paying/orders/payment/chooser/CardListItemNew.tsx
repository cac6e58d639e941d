import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { CardBrandMark } from '#/features/paying/cards/components/CardBrandMark';
import { CardInteraction } from '#/features/paying/cards/components/CardInteraction';
import { formatExpiry } from '#/features/paying/cards/formatExpiry';
import type { CardRecord } from '#/features/paying/cards/types';
import { SecurityCodeField } from './SecurityCodeField';

interface Props {
  card: CardRecord;
  onPress?: (token: string) => void;
  onSecurityCodeChanged?: (code: string) => void;
  onCardDelete?: (token: string) => void;
  /** It may not pay this kind of order. */
  disabled?: boolean;
  selected?: boolean;
  showCVVInput?: boolean;
  existingCardSecurityCode?: string | null;
  isCodeMissing?: boolean;
  /** A card that isn't selected can be deleted, and none can be chosen. */
  editMode?: boolean;
  showPreferredLabel?: boolean;
  applePaySelected?: boolean;
  isApplePayPossibleAndUsable?: boolean;
  /** Puts a second group of dots before the number. */
  isCardRoute?: boolean;
  isBrowsingOrder?: boolean;
  style?: StyleProp<ViewStyle>;
}

const line: ViewStyle = { borderWidth: 0, marginTop: 0, opacity: 1 };
/** Keeps the dates of a list in line. */
const digits: TextStyle = { fontVariant: ['tabular-nums'] };
const faded: ViewStyle = { opacity: 0.5 };

/** A saved card among the methods of the chooser. */
export const CardListItemNew = ({
  card,
  disabled = false,
  selected = false,
  editMode = false,
  ...props
}: Props) => {
  const isUsable = Boolean(card.isValid) && !disabled;
  const isPreferred = props.showPreferredLabel && card.preferred && !props.applePaySelected;
  const preferredLabel = props.isApplePayPossibleAndUsable
    ? 'cards.cardListItem.cardInteraction.preferred'
    : 'cards.cardListItem.cardInteraction.preferredCard';

  return (
    <View style={[disabled && faded, props.style]}>
      <MethodRow
        logo={
          <View style={!isUsable && faded}>
            <CardBrandMark card={card} />
          </View>
        }
        name={
          <>
            <LMText style={[s.f5, s.mr2, digits, !isUsable && s.gray60]}>
              {`${props.isCardRoute ? '••••    ' : ''}•••• ${card.truncatedNumber}`}
            </LMText>
            {card.expiry ? (
              <LMText style={[s.f6, isUsable ? s.gray50 : s.gray60]}>
                {formatExpiry(card.expiry)}
              </LMText>
            ) : null}
          </>
        }
        detail={isPreferred ? t(preferredLabel) : undefined}
        selectable
        selected={selected}
        disabled={!isUsable}
        mark={
          <CardInteraction
            selected={selected}
            disabled={!isUsable}
            showsDelete={editMode && !selected}
            onDelete={() => props.onCardDelete?.(card.token)}
          />
        }
        onPress={editMode ? undefined : () => props.onPress?.(card.token)}
        style={line}
        testID="cardListItem"
      />
      {!isUsable && card.brand === 'AMEX' ? (
        <LMText
          I18nId={
            props.isBrowsingOrder ? 'orders.errorMessage.amexNotEligible' : 'errors.amexNotEligible'
          }
          style={[s.f7, s.accessory5, s.ph3, s.pb3]}
        />
      ) : null}
      {props.showCVVInput && card.cvvRequired && selected ? (
        <SecurityCodeField
          brand={card.brand}
          code={props.existingCardSecurityCode}
          isMissing={props.isCodeMissing}
          onChange={props.onSecurityCodeChanged}
        />
      ) : null}
    </View>
  );
};
