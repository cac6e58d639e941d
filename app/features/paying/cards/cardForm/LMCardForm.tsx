import { type ReactNode, useReducer } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { AddressItem } from '../components/AddressItem';
import { CardFields } from './CardFields';
import {
  type CardField,
  cardFormReducer,
  type CardFormValues,
  isValidToSubmit,
  startCardForm,
} from './cardFormState';

interface Props {
  /** A card that is entered anew, or a saved one. Later changes are ignored. */
  initialCard?: CardFormValues;
  /** Called with a card whose editable fields are all right. */
  onSubmit: (card: CardFormValues) => void;
  buttonTitle?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  buttonV2?: boolean;
  isLoading?: boolean;
  hideFormWhenLoading?: boolean;
  cardNumberEditable?: boolean;
  /** A hidden name that stays editable holds back every card. */
  cardNameEditable?: boolean;
  cardExpiryEditable?: boolean;
  cardCvvEditable?: boolean;
  showCardHolderName?: boolean;
  /** Puts the brand before the number, and offers no scan. */
  showCardTypeInFront?: boolean;
  highlightBorderWhenFocus?: boolean;
  /** Closes the keyboard after the last digit of the security code. */
  dismissKeyboard?: boolean;
  scroll?: boolean;
  disableAutofocus?: boolean;
  showBillingAddress?: boolean;
  showTogglePreferred?: boolean;
  /** Keeps the button below what scrolls. */
  isRegisterAddCardV2?: boolean;
  /** Under the error. */
  children?: ReactNode;
}

/** Kept free: the error of a field that is left would else move what is being pressed below. */
const errorLine: ViewStyle = { minHeight: 36 };

const LoadingButton = () => (
  <LMButton semiRounded loading shimmerOnTop>
    <View style={[s.flx_row, s.aic, s.jcc, s.pv1]}>
      <LMText
        semibold
        I18nId="POS.card.inStore.bottomSheetCvv.buttonLoading"
        style={[s.f5, s.mr2]}
      />
      <LMLoadingLogo width={22} height={22} />
    </View>
  </LMButton>
);

/** The form for a payment card. It checks what is typed and hands it over; it sends nothing. */
export const LMCardForm = ({
  initialCard,
  onSubmit,
  buttonTitle,
  buttonStyle,
  buttonWrapperStyle,
  buttonV2,
  isLoading = false,
  hideFormWhenLoading = false,
  cardNumberEditable = true,
  cardNameEditable = true,
  cardExpiryEditable = true,
  cardCvvEditable = true,
  showCardHolderName = true,
  showCardTypeInFront = false,
  highlightBorderWhenFocus = false,
  dismissKeyboard = true,
  scroll = false,
  disableAutofocus = false,
  showBillingAddress = false,
  showTogglePreferred = false,
  isRegisterAddCardV2 = false,
  children,
}: Props) => {
  const [state, dispatch] = useReducer(cardFormReducer, initialCard, startCardForm);
  const isKeyboardShown = useKeyboardStatus();

  const isEditable: Record<CardField, boolean> = {
    cardNumber: cardNumberEditable,
    cardHolderName: cardNameEditable,
    expiry: cardExpiryEditable,
    cardSecurityCode: cardCvvEditable,
  };
  const editable = (Object.keys(isEditable) as CardField[]).filter(field => isEditable[field]);
  const isHidden = hideFormWhenLoading && isLoading;

  const submitArea = (
    <View style={[!isKeyboardShown && s.jcfe, s.mt3, buttonWrapperStyle]}>
      {isHidden ? (
        <LoadingButton />
      ) : (
        <LMButton
          semiRounded
          buttonV2={buttonV2}
          style={buttonStyle}
          testID="submitCardBtn"
          disabled={!isValidToSubmit(state, editable)}
          onPress={() => onSubmit(state.values)}
        >
          {buttonTitle}
        </LMButton>
      )}
    </View>
  );
  return (
    <>
      <ScrollView testID="cardForm" keyboardShouldPersistTaps="handled" scrollEnabled={scroll}>
        <View style={isHidden && s.o_0} aria-hidden={isHidden}>
          <CardFields
            state={state}
            dispatch={dispatch}
            editable={editable}
            showCardHolderName={showCardHolderName}
            showCardTypeInFront={showCardTypeInFront}
            highlightBorderWhenFocus={highlightBorderWhenFocus}
            dismissKeyboard={dismissKeyboard}
            autoFocus={!disableAutofocus && !isRegisterAddCardV2 && cardNumberEditable}
          />
        </View>
        <View style={errorLine}>
          {state.errorMessage ? (
            <LMErrorText style={[s.f6, s.accessory5, s.mt2]}>{state.errorMessage}</LMErrorText>
          ) : null}
        </View>
        {children}
        {showBillingAddress ? <AddressItem style={s.mt3} /> : null}
        {showTogglePreferred ? (
          <View style={[s.flx_row, s.aic, s.mt3]}>
            <LMText I18nId="cards.cardForm.preferred" style={[s.flx_i, s.f5, s.mr2]} />
            <LMSwitch
              accessibilityLabel={t('cards.cardForm.preferred')}
              value={state.values.preferred}
              onValueChange={() => dispatch({ type: 'preferredToggled' })}
            />
          </View>
        ) : null}
        {isRegisterAddCardV2 ? null : submitArea}
      </ScrollView>
      {isRegisterAddCardV2 ? submitArea : null}
    </>
  );
};
