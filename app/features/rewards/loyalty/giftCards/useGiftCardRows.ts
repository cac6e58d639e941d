/*
 * Builds the title and rows for the screen of gift cards, where a row is a pair of cards, a
 * heading or a button. `usePart` pairs up the available cards and those of the next tiers
 * separately, and remembers for each part whether it was opened. `useGiftCardRows` then joins the
 * two parts, or pairs up the matches among all the cards when there is a search term or no
 * tiering.
 */
import { useState } from 'react';

import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import {
  getAvailableGiftCards,
  getLoyaltyV2GiftsCards,
  getNextTiersGiftCards,
} from '../offers/selectors';
import {
  getCurrentPoints,
  getCurrentTierName,
  getGiftCardTieringEnabled,
  getLoyaltyTiers,
} from '../selectors';
import type { LoyaltyGiftCardItem } from '../types';
import { getPointsToTier } from './eligibility';
import { getTierTitle } from './tierTitle';

/**
 * Beside its key, a row has just one of the other fields set, which tells what kind of row it is.
 */
export interface GiftCardRow {
  /**
   * Made of the part's name and the row's number, such as "available0", so the parts don't clash
   * in one list.
   */
  key: string;
  /** Two of them, or the last one. */
  cards?: LoyaltyGiftCardItem[];
  /** Above the cards of the next tiers. */
  title?: string[];
  showAll?: () => void;
}

/** How many cards of a part show at first. */
const FIRST_CARDS = 8;

/**
 * Five cards make three rows, the last with one card; no cards make no rows.
 */
const inPairs = (name: string, cards: readonly LoyaltyGiftCardItem[]): GiftCardRow[] =>
  Array.from({ length: Math.ceil(cards.length / 2) }, (_, row) => ({
    key: `${name}${row}`,
    cards: cards.slice(2 * row, 2 * row + 2),
  }));

/** The first cards, and a button for the others. */
const usePart = (name: string, cards: readonly LoyaltyGiftCardItem[]) => {
  const [showsAll, setShowsAll] = useState(false);
  // Eight cards show without a button, while nine give four rows and the button. Nothing closes a
  // part again once it is open.
  if (showsAll || cards.length <= FIRST_CARDS) return inPairs(name, cards);
  const showAll = () => setShowsAll(true);
  return [...inPairs(name, cards.slice(0, FIRST_CARDS)), { key: `${name} showAll`, showAll }];
};

/** Ignores case, accents, blanks and whatever is neither an ASCII letter nor "&". */
export const normalizeStringForSearch = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z&]/g, '');

/** What the screen of gift cards says and shows: tier by tier, or what was searched for. */
export const useGiftCardRows = (searchTerm: string) => {
  const isTiered = useAppSelector(getGiftCardTieringEnabled);
  const { giftCards } = useAppSelector(getLoyaltyV2GiftsCards);
  const { availableGiftCards: available } = useAppSelector(getAvailableGiftCards);
  const { nextTiersGiftCards: next } = useAppSelector(getNextTiersGiftCards);
  const tiers = useAppSelector(getLoyaltyTiers);
  const points = useAppSelector(getCurrentPoints);
  const currentTier = useAppSelector(getCurrentTierName);
  const availableRows = usePart('available', available);
  const nextRows = usePart('next', next);

  // The first card of the next tiers names the tier in the heading and sets the points to count
  // towards.
  const nextTier = next.at(0)?.tierLevel ?? '';
  const tierTitle = getTierTitle(getPointsToTier(nextTier, tiers, points), nextTier);

  const getTitle = () => {
    // The check for no cards has to come first: with none, the next comparison would be 0 with 0
    // and claim that all are unlocked.
    if (!isTiered || giftCards.length === 0) return t('loyaltyV2.giftCards.screenTitle');
    if (available.length === giftCards.length) {
      return t('loyaltyV2.giftCards.allUnlockedMessage', { currentTier });
    }
    if (available.length === 0) return tierTitle.join(' ');
    return t('loyaltyV2.giftCards.unlockedMessage', {
      availableGiftCardsCount: available.length,
      currentTier,
    });
  };

  const getRows = (): GiftCardRow[] => {
    // Without tiers this branch also serves the plain list, as having no term lets each card
    // through.
    if (!isTiered || searchTerm) {
      const wanted = normalizeStringForSearch(searchTerm);
      const isFound = ({ merchantName }: LoyaltyGiftCardItem) =>
        normalizeStringForSearch(merchantName).includes(wanted);
      return inPairs('found', giftCards.filter(isFound));
    }
    // The heading divides the two parts, so it needs cards on both sides. When nothing is
    // available, the same words are the screen's title instead.
    const hasTitle = available.length > 0 && next.length > 0;
    return [
      ...availableRows,
      ...(hasTitle ? [{ key: 'title', title: tierTitle }] : []),
      ...nextRows,
    ];
  };

  // `saysNoResults` is true in the same cases in which `getRows` filters the cards.
  return { title: getTitle(), rows: getRows(), saysNoResults: !isTiered || searchTerm !== '' };
};
