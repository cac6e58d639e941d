import { environment } from '#/core/config/environment';
import type { CardParams, CardsSliceState } from './types';

const TEST_CARD: CardParams = {
  cardHolderName: 'Test Card',
  cardNumber: '4111111111111111',
  cardExpiryMonth: '12',
  cardExpiryYear: '39',
  cardSecurityCode: '123',
};

export const initialState: CardsSliceState = {
  items: {},
  fetchedIds: [],
  isFetching: false,
  isPosting: false,
  hasDoneFirstFetch: false,
  hasListFailed: false,
  error: null,
  configuration: [],
  newCard: environment.autoFill ? TEST_CARD : {},
  preferredPaymentMethod: 'CREDIT_CARD',
  preferredCardToken: null,
  newCardTabSelected: false,
  existingCardToken: null,
  existingCardSecurityCode: null,
  isCvvEntryRequired: false,
  isCompleteAddScanning: false,
  scanResult: null,
  showFailureModal: false,
  failureMessage: null,
  threeDSChallenge: null,
  threeDSOrigin: null,
  threeDSIsVerifying: false,
  showThreeDSFailureModal: false,
  threeDSFailureMessage: null,
};
