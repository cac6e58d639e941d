import { type Dispatch, useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';

import { MAX_NUMBER_LENGTH } from '#/core/constants/limits';
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { CardCell } from './CardCell';
import {
  type CardField,
  type CardFormAction,
  type CardFormState,
  getCodeLength,
} from './cardFormState';
import { BrandMark, CardMarkOrScan } from './CardMarkOrScan';
import { isWholeExpiry, normaliseExpiry } from './expiryText';
import { FieldPosition } from './getFieldBorderStyle';
import { scanIntoForm } from './scanIntoForm';

const EXPIRY_TEXT_LENGTH = 5;
/** Phones fill in MM/YYYY, and some consumers type it. */
const LONG_EXPIRY_TEXT_LENGTH = 7;

interface Props {
  state: CardFormState;
  dispatch: Dispatch<CardFormAction>;
  editable: readonly CardField[];
  showCardHolderName: boolean;
  showCardTypeInFront: boolean;
  highlightBorderWhenFocus: boolean;
  dismissKeyboard: boolean;
  autoFocus: boolean;
}

/** The box with the fields of a card. */
export const CardFields = ({
  state,
  dispatch,
  editable,
  showCardHolderName,
  showCardTypeInFront,
  highlightBorderWhenFocus,
  dismissKeyboard,
  autoFocus,
}: Props) => {
  const [focusedField, setFocusedField] = useState<CardField | null>(null);
  const holderName = useRef<TextInput>(null);
  const expiry = useRef<TextInput>(null);
  const securityCode = useRef<TextInput>(null);
  const { values, brand, numberText, expiryText } = state;
  const codeLength = getCodeLength(state);

  const type = (field: CardField, text: string) => dispatch({ type: 'typed', field, text });

  const typeNumber = (text: string) => {
    if (!editable.includes('cardNumber')) return;
    type('cardNumber', text);
    if (text.length === MAX_NUMBER_LENGTH) holderName.current?.focus();
  };
  const typeExpiry = (text: string) => {
    type('expiry', text);
    const isComplete = text.length >= EXPIRY_TEXT_LENGTH && isWholeExpiry(normaliseExpiry(text));
    if (isComplete) securityCode.current?.focus();
  };
  const typeSecurityCode = (text: string) => {
    type('cardSecurityCode', text);
    if (dismissKeyboard && text.length === codeLength) Keyboard.dismiss();
  };

  const scan = () =>
    void scanIntoForm(editable.includes('cardNumber'), card => dispatch({ type: 'scanned', card }));

  const shared = (field: CardField) => ({
    testID: field === 'expiry' ? 'cardValidDate' : field,
    editable: editable.includes(field),
    isHighlighted: highlightBorderWhenFocus && focusedField === field,
    onFocus: () => {
      setFocusedField(field);
      dispatch({ type: 'focused', field });
    },
    onBlur: () => {
      setFocusedField(current => (current === field ? null : current));
      dispatch({ type: 'left', editable });
    },
  });

  return (
    <View>
      <CardCell
        {...shared('cardNumber')}
        position={FieldPosition.Top}
        mark={
          showCardTypeInFront && brand ? (
            <BrandMark brand={brand} style={[s.mr2, s.mb2]} />
          ) : undefined
        }
        value={numberText}
        onChangeText={typeNumber}
        placeholder={t('cards.cardForm.cardNumber')}
        keyboardType="numeric"
        maxLength={MAX_NUMBER_LENGTH}
        multiline
        numberOfLines={1}
        autoCorrect={false}
        autoComplete="cc-number"
        autoFocus={autoFocus}
      >
        {showCardTypeInFront ? null : <CardMarkOrScan brand={brand} onScan={scan} />}
      </CardCell>
      {showCardHolderName ? (
        <CardCell
          {...shared('cardHolderName')}
          ref={holderName}
          position={FieldPosition.Middle}
          value={values.cardHolderName ?? ''}
          onChangeText={text => type('cardHolderName', text)}
          placeholder={t('cards.cardForm.cardHolderName')}
          autoComplete="cc-name"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => expiry.current?.focus()}
        />
      ) : null}
      <View style={s.flx_row}>
        <View style={s.flx_i}>
          <CardCell
            {...shared('expiry')}
            ref={expiry}
            accessibilityLabel={t('cards.cardForm.expiry')}
            position={FieldPosition.BottomLeft}
            value={expiryText}
            onChangeText={typeExpiry}
            placeholder={`${t('sharedComponents.validatedDateInput.mm')}/${t('sharedComponents.validatedDateInput.yy')}`}
            keyboardType="numeric"
            // A whole expiry takes no further digit: typed into its middle, that would make another date.
            maxLength={isWholeExpiry(expiryText) ? EXPIRY_TEXT_LENGTH : LONG_EXPIRY_TEXT_LENGTH}
            autoComplete="cc-exp"
          />
        </View>
        <View style={s.flx_i}>
          <CardCell
            {...shared('cardSecurityCode')}
            ref={securityCode}
            position={FieldPosition.BottomRight}
            value={values.cardSecurityCode ?? ''}
            onChangeText={typeSecurityCode}
            placeholder={t('cards.cardForm.cardSecurityCode')}
            keyboardType="numeric"
            maxLength={codeLength}
            secureTextEntry
            autoComplete="cc-csc"
          />
        </View>
      </View>
    </View>
  );
};
