import { createSelector } from 'reselect';

import { listFromPositions } from '#/core/state/positionMap';
import type { RootState } from '#/core/state/types';
import { joinAddress } from '#/features/account/address/addressText';
import type { CardRecord } from './types';

export const getCardsState = (state: RootState) => state.cards;

const getItems = ({ cards }: RootState) => cards.items;

const getCurrentOrderCardTypes = ({ order }: RootState) =>
  order.currentOrderId ? order.items[order.currentOrderId]?.supportedCardTypes : undefined;

/** While an order is current, the schemes that it names are the supported ones. */
export const getConfiguration = createSelector(
  [({ cards }: RootState) => cards.configuration, getCurrentOrderCardTypes],
  (configuration, orderCardTypes) => {
    const schemes = listFromPositions<string>(orderCardTypes);
    if (schemes.length === 0) return configuration;
    return configuration.map(entry => ({ ...entry, supported: schemes.includes(entry.name) }));
  },
);

const latestExpiryFirst = (one: CardRecord, other: CardRecord) =>
  Date.parse(other.expiry) - Date.parse(one.expiry) || 0;

export const getCards = createSelector(
  [getItems, ({ cards }: RootState) => cards.fetchedIds, getConfiguration],
  (items, tokens, configuration): CardRecord[] => {
    const supported = new Map(configuration.map(entry => [entry.name, entry.supported]));
    return tokens
      .map(token => ({ ...items[token], isValid: supported.get(items[token].brand) ?? false }))
      .toSorted(latestExpiryFirst);
  },
);

export const getCard = (id?: string | null) =>
  createSelector([getCards], cards => cards.find(card => card.id === id));

export const hasCards = (state: RootState) => getCards(state).length > 0;

export const getSelectedCard = (state: RootState) =>
  getCards(state).find(({ token }) => token === state.cards.existingCardToken);

export const getIsSelectedCardAllowed = (state: RootState) =>
  getSelectedCard(state)?.allowed === true;

export const getPreferredCard = ({ cards }: RootState): CardRecord | null =>
  (cards.preferredCardToken && cards.items[cards.preferredCardToken]) || null;

export const getDefaultCard = (state: RootState): CardRecord | undefined => {
  const cards = getCards(state);
  return getPreferredCard(state) ?? cards.find(({ preferred }) => preferred) ?? cards[0];
};

export const getNewCard = ({ cards }: RootState) => cards.newCard;

export const getBillingAddress = ({ cards }: RootState) => cards.newCard.address;

/** The billing address of the card that is being added, as one line. */
export const getFormattedAddress = (state: RootState) => {
  const {
    street1,
    street2,
    city,
    state: region,
    postcode,
    country,
  } = getBillingAddress(state) ?? {};
  return joinAddress({ street1, street2, city, region, postcode, country });
};

export const getIsFetching = ({ cards }: RootState) => cards.isFetching;

export const getIsFetchingCards = getIsFetching;

/** Ends with the list's failure too, so that a screen can show the error and still offer to add a card. */
export const getIsFirstFetching = ({ cards }: RootState) =>
  cards.isFetching || !(cards.hasDoneFirstFetch || cards.hasListFailed);

export const getHasListFailed = ({ cards }: RootState) => cards.hasListFailed;

export const getIsPosting = ({ cards }: RootState) => cards.isPosting;

export const getError = ({ cards }: RootState) => cards.error;

export const getErrorMessage = ({ cards }: RootState) => cards.error?.message;

export const getErrorKey = ({ cards }: RootState) => cards.error?.key;

export const getIsApplePayPreferred = ({ cards }: RootState) =>
  cards.preferredPaymentMethod === 'APPLE_PAY';

export const getIsCreditCardPreferred = ({ cards }: RootState) =>
  cards.preferredPaymentMethod === 'CREDIT_CARD';

export const getIsCvvEntryRequired = ({ cards }: RootState) => cards.isCvvEntryRequired;

export const get3DSChallengeState = ({ cards }: RootState) => cards.threeDSChallenge;

export const get3DSOriginPath = ({ cards }: RootState) => cards.threeDSOrigin;

export const get3DSIsVerifying = ({ cards }: RootState) => cards.threeDSIsVerifying;

export const get3DSId = ({ cards }: RootState) => cards.threeDSChallenge?.threeDSId;

export const getShowFailureModal = ({ cards }: RootState) =>
  cards.showFailureModal || cards.showThreeDSFailureModal;

export const getFailureMessage = ({ cards }: RootState) =>
  cards.failureMessage ?? cards.threeDSFailureMessage;

export const getScanResult = ({ cards }: RootState) => cards.scanResult;

export const getIsCompleteAddScanning = ({ cards }: RootState) => cards.isCompleteAddScanning;
