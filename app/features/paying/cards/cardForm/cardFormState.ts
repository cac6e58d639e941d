import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '#/core/constants/limits';
import { CARD_BRAND_NAMES } from '#/core/constants/payments';
import type { CardParams, CardRecord } from '../types';
import { detectCardBrand, formatCardNumber, toBaseCardNumber } from './cardFormHelpers';
import { normaliseExpiry, parseExpiry } from './expiryText';
import {
  validateCardHolderName,
  validateCardNumber,
  validateCvv,
  validateExpiryDate,
} from './fieldChecks';

/** In the order in which they are checked. */
const CARD_FIELDS = ['cardNumber', 'cardHolderName', 'expiry', 'cardSecurityCode'] as const;

export type CardField = (typeof CARD_FIELDS)[number];

/** A new card, or a saved one of which only the security code is asked. */
export type CardFormValues = CardParams & Partial<Omit<CardRecord, 'preferred'>>;

export interface CardFormState {
  /** What is handed over. */
  values: CardFormValues;
  numberText: string;
  expiryText: string;
  /** Display name. */
  brand: string | null;
  /** Fields that had the focus or were changed. Only they are checked on leaving a field. */
  touched: readonly CardField[];
  errorMessage: string | null;
}

export type CardFormAction =
  | { type: 'typed'; field: CardField; text: string }
  | { type: 'focused'; field: CardField }
  | { type: 'left'; editable: readonly CardField[] }
  | { type: 'scanned'; card: CardFormValues }
  | { type: 'preferredToggled' };

const getBrand = ({ cardNumber, brand }: CardFormValues, known: string | null) => {
  if (cardNumber) return detectCardBrand(cardNumber);
  if (known || !brand) return known;
  return CARD_BRAND_NAMES[brand as keyof typeof CARD_BRAND_NAMES] ?? null;
};

/** Takes new values and lets the texts follow them. */
const withValues = (state: CardFormState, changes: CardFormValues): CardFormState => {
  const values = { ...state.values, ...changes };
  const { truncatedNumber, cardExpiryMonth: month, cardExpiryYear: year } = values;
  return {
    ...state,
    values,
    brand: getBrand(values, state.brand),
    numberText: truncatedNumber ? `•••• ${truncatedNumber}` : state.numberText,
    expiryText: month && year ? `${month}/${year}` : state.expiryText,
  };
};

export const startCardForm = (initialCard: CardFormValues = {}): CardFormState =>
  withValues(
    {
      values: initialCard,
      numberText: formatCardNumber(initialCard.cardNumber, detectCardBrand(initialCard.cardNumber)),
      expiryText: '',
      brand: null,
      touched: [],
      errorMessage: null,
    },
    // A card that comes back after a refusal keeps the choice that was made for it.
    { preferred: !initialCard.cardNumber || initialCard.preferred !== false },
  );

/** Any number of the brand will do to tell how long a saved card's security code is. */
const AMEX_NUMBER = '34';

const getNumberForCode = ({ values, brand }: CardFormState) => {
  const isSavedAmex = Boolean(values.truncatedNumber) && brand === CARD_BRAND_NAMES.AMEX;
  return values.cardNumber || (isSavedAmex ? AMEX_NUMBER : undefined);
};

export const getCodeLength = (state: CardFormState) =>
  detectCardBrand(getNumberForCode(state)) === CARD_BRAND_NAMES.AMEX
    ? MAX_CVV_AMEX_LENGTH
    : MAX_CVV_LENGTH;

const CHECKS: Record<CardField, (state: CardFormState) => string | null> = {
  cardNumber: ({ values }) => validateCardNumber(values.cardNumber),
  cardHolderName: ({ values }) => validateCardHolderName(values.cardHolderName),
  expiry: ({ expiryText }) => validateExpiryDate(expiryText),
  cardSecurityCode: state => validateCvv(state.values.cardSecurityCode, getNumberForCode(state)),
};

const getFirstError = (state: CardFormState, fields: readonly CardField[]) => {
  for (const field of CARD_FIELDS) {
    const error = fields.includes(field) ? CHECKS[field](state) : null;
    if (error) return error;
  }
  return null;
};

export const isValidToSubmit = (state: CardFormState, editable: readonly CardField[]) =>
  getFirstError(state, editable) === null;

/** A number that is typed over a scanned one no longer counts as scanned. */
const type = (state: CardFormState, field: CardField, text: string): CardFormState => {
  if (field === 'cardNumber') {
    const numberText = formatCardNumber(text, state.brand);
    const cardNumber = toBaseCardNumber(text);
    return withValues({ ...state, numberText }, { cardNumber, usedOCR: undefined });
  }
  if (field !== 'expiry') return withValues(state, { [field]: text });

  const expiryText = normaliseExpiry(text);
  const typed = { ...state, expiryText, errorMessage: null };
  const date = parseExpiry(expiryText);
  return date ? withValues(typed, { ...date, expiry: undefined }) : typed;
};

const touch = (state: CardFormState, field: CardField): CardFormState =>
  state.touched.includes(field) ? state : { ...state, touched: [...state.touched, field] };

export const cardFormReducer = (state: CardFormState, action: CardFormAction): CardFormState => {
  switch (action.type) {
    case 'typed':
      return touch(type(state, action.field, action.text), action.field);
    case 'focused':
      return touch(state, action.field);
    case 'left': {
      const checked = state.touched.filter(field => action.editable.includes(field));
      return { ...state, errorMessage: getFirstError(state, checked) };
    }
    case 'scanned': {
      const numberText = formatCardNumber(action.card.cardNumber, state.brand);
      return withValues({ ...state, numberText, errorMessage: null }, action.card);
    }
    case 'preferredToggled':
      return withValues(state, { preferred: !state.values.preferred });
    default:
      return state;
  }
};
