/*
 * Draws the same card form in four states: empty with its optional parts on, filled in, reduced to
 * the security code of a saved card, and loading. Values go in through initialCard, and submitting
 * does nothing.
 */
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMCardForm } from '#/features/paying/cards/cardForm/LMCardForm';
import { Show } from '../Show';

/**
 * The number passes the Luhn check: each 4 doubled gives 8, and eight pairs of 8 + 2 make 80, a
 * multiple of 10. The long name tries the width of its field.
 */
const FILLED = {
  cardNumber: '4242424242424242',
  cardHolderName: 'Maximiliana Featherstonehaugh-Montgomery',
  cardExpiryMonth: '12',
  cardExpiryYear: '39',
  cardSecurityCode: '123',
};
/**
 * Has no full number or expiry, so it goes with onlyCode, which makes those fields read-only.
 */
const SAVED = { truncatedNumber: '0005', brand: 'AMEX', cardHolderName: 'Jane Sample' };
const onlyCode = {
  cardNumberEditable: false,
  cardNameEditable: false,
  cardExpiryEditable: false,
  showCardHolderName: false,
  showCardTypeInFront: true,
};
const ignore = () => {};

export const Topic = () => (
  <View>
    <Show name="Empty, with everything">
      <LMCardForm
        onSubmit={ignore}
        buttonTitle="Save"
        disableAutofocus
        highlightBorderWhenFocus
        showBillingAddress
        showTogglePreferred
      >
        <LMText>What the screen adds</LMText>
      </LMCardForm>
    </Show>
    <Show name="Filled">
      <LMCardForm initialCard={FILLED} onSubmit={ignore} buttonTitle="Save" disableAutofocus />
    </Show>
    <Show name="Saved card: only the code">
      <LMCardForm initialCard={SAVED} onSubmit={ignore} buttonTitle="Continue" {...onlyCode} />
    </Show>
    <Show name="Loading">
      <LMCardForm
        initialCard={FILLED}
        onSubmit={ignore}
        disableAutofocus
        hideFormWhenLoading
        isLoading
      />
    </Show>
  </View>
);
