import { useRef } from 'react';
import { Keyboard, ScrollView, type TextInput, View } from 'react-native';

import { MAX_EXPIRY_LENGTH, MAX_NUMBER_LENGTH } from '#/core/constants/limits';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { t } from '#/core/i18n/I18n';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showBillingAddress } from '#/features/account/address/addressConfig';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { CardMarkOrScan } from '#/features/paying/cards/cardForm/CardMarkOrScan';
import { getError } from '#/features/paying/cards/selectors';
import { BillingAddressLine } from './BillingAddressLine';
import { acceptMonth } from './cardEntry';
import { useCardForm } from './useCardForm';

interface Props {
  /** A card has been sent: the number no longer takes the focus. */
  isLoading: boolean;
  showFailureModal?: boolean;
}

/** The first generation's form for the first card. */
export const CardForm = ({ isLoading, showFailureModal = false }: Props) => {
  const { card, change, ...form } = useCardForm();
  const error = useAppSelector(getError);
  const needsAddress = showBillingAddress(useAppSelector(getCountryCode));
  const name = useRef<TextInput>(null);
  const month = useRef<TextInput>(null);
  const year = useRef<TextInput>(null);
  const code = useRef<TextInput>(null);
  const [number, leaveFocus] = useFocusWhenShown(!isLoading);

  const changeNumber = (typed: string) => {
    form.changeNumber(typed);
    if (typed.length === MAX_NUMBER_LENGTH) name.current?.focus();
  };
  const changeMonth = (typed: string) => {
    const cardExpiryMonth = acceptMonth(typed);
    if (cardExpiryMonth === null) return;
    change({ cardExpiryMonth });
    if (cardExpiryMonth.length === MAX_EXPIRY_LENGTH) year.current?.focus();
  };
  const changeYear = (cardExpiryYear: string) => {
    change({ cardExpiryYear });
    if (cardExpiryYear.length === MAX_EXPIRY_LENGTH) code.current?.focus();
  };
  const changeCode = (cardSecurityCode: string) => {
    change({ cardSecurityCode });
    if (cardSecurityCode.length === form.codeLength) Keyboard.dismiss();
  };
  const propsOf = (
    field: 'cardHolderName' | 'cardExpiryMonth' | 'cardExpiryYear' | 'cardSecurityCode',
  ) => ({ value: card[field] ?? '', onFocus: leaveFocus, wrapperStyle: s.mt2, testID: field });
  const expiryPart = { keyboardType: 'numeric', maxLength: MAX_EXPIRY_LENGTH } as const;
  const isOfField = error?.key === 'cardNumber' || error?.key === 'cardHolderName';

  return (
    <ScrollView testID="cardForm" keyboardShouldPersistTaps="always">
      <LMValidatedInput
        ref={number}
        placeholder={t('cards.cardForm.cardNumber')}
        keyboardType="numeric"
        maxLength={MAX_NUMBER_LENGTH}
        value={form.numberText}
        onChangeText={changeNumber}
        onBlur={form.checkNumber}
        error={error?.key === 'cardNumber' && error.message}
        wrapperStyle={s.mt2}
        testID="cardNumber"
      >
        <CardMarkOrScan brand={form.brandName} onScan={form.scan} />
      </LMValidatedInput>
      <LMValidatedInput
        {...propsOf('cardHolderName')}
        ref={name}
        placeholder={t('cards.cardForm.cardHolderName')}
        returnKeyType="next"
        submitBehavior="submit"
        onChangeText={form.changeName}
        onSubmitEditing={() => month.current?.focus()}
        error={error?.key === 'cardHolderName' && error.message}
      />
      <View style={[s.flx_row, s.aife]}>
        <LMValidatedInput
          {...propsOf('cardExpiryMonth')}
          {...expiryPart}
          ref={month}
          placeholder={t('sharedComponents.validatedDateInput.mm')}
          accessibilityLabel={`${t('cards.cardForm.expiry')}, ${t('sharedComponents.validatedDateInput.month')}`}
          onChangeText={changeMonth}
          onBlur={form.completeMonth}
          containerStyle={s.flx_i}
        />
        <LMText aria-hidden style={[s.f3, s.darkGray, s.mb2, s.ph2]}>
          /
        </LMText>
        <LMValidatedInput
          {...propsOf('cardExpiryYear')}
          {...expiryPart}
          ref={year}
          placeholder={t('sharedComponents.validatedDateInput.yy')}
          accessibilityLabel={`${t('cards.cardForm.expiry')}, ${t('sharedComponents.validatedDateInput.year')}`}
          onChangeText={changeYear}
          containerStyle={s.flx_i}
        />
        <LMValidatedInput
          {...propsOf('cardSecurityCode')}
          ref={code}
          placeholder={t('cards.cardForm.cardSecurityCode')}
          keyboardType="numeric"
          maxLength={form.codeLength}
          onChangeText={changeCode}
          containerStyle={[s.flx_2, s.ml4]}
        />
      </View>
      {needsAddress ? <BillingAddressLine /> : null}
      {showFailureModal ? null : (
        <LMErrorText style={s.mt3}>{isOfField ? null : error?.message}</LMErrorText>
      )}
    </ScrollView>
  );
};
