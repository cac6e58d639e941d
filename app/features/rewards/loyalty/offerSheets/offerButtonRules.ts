import type { ButtonType } from '#/core/sharedComponents/buttons/buttonStyles';

/** What decides which buttons an offer's sheet has. */
export interface OfferSituation {
  isAffiliate: boolean;
  isMember: boolean;
  /** The consumer may claim it now. */
  isUnlocked: boolean;
  isActivated: boolean;
  /** It was active when the sheet opened. */
  wasActive: boolean;
}

interface Button {
  press: 'claim' | 'join' | 'useOffer';
  type: ButtonType;
  I18nId: string;
  /** Turns while the offers are loaded or claimed. */
  hasSpinner?: boolean;
  isDisabled?: boolean;
}

const CLAIM = { press: 'claim', type: 'primary', hasSpinner: true } as const;
const JOIN = { press: 'join', hasSpinner: true } as const;
const CONTINUE = {
  press: 'useOffer',
  I18nId: 'loyaltyV2.offers.activateOffer.continueToMerchantButton',
} as const;
const USE = { press: 'useOffer', I18nId: 'loyaltyV2.activeOffersSection.offerButton' } as const;
const USE_DISCOUNT = {
  press: 'useOffer',
  I18nId: 'loyaltyV2.activeOffersSection.offerButtonAt',
  hasSpinner: true,
} as const;

type ButtonName =
  | 'claim'
  | 'claimed'
  | 'join'
  | 'joinForDiscount'
  | 'continue'
  | 'continueSecond'
  | 'use'
  | 'useSecond'
  | 'useDiscount'
  | 'useDiscountSecond';

export const BUTTONS: Record<ButtonName, Button> = {
  claim: { ...CLAIM, I18nId: 'loyaltyV2.offers.activateOffer.activateButton' },
  claimed: {
    ...CLAIM,
    I18nId: 'loyaltyV2.offers.activateOffer.offerClaimedButton',
    isDisabled: true,
  },
  join: { ...JOIN, type: 'primary', I18nId: 'loyaltyV2.optInBottomSheet.title' },
  joinForDiscount: {
    ...JOIN,
    type: 'primary-dark',
    I18nId: 'loyaltyV2.offers.affiliateOffers.joinButton',
  },
  continue: { ...CONTINUE, type: 'primary' },
  continueSecond: { ...CONTINUE, type: 'transparent-dark' },
  use: { ...USE, type: 'primary' },
  useSecond: { ...USE, type: 'transparent-dark' },
  useDiscount: { ...USE_DISCOUNT, type: 'primary-dark' },
  useDiscountSecond: { ...USE_DISCOUNT, type: 'transparent-dark' },
};

/** The box among the buttons tells how many points are missing. */
export type ButtonOrBox = ButtonName | 'pointsToUnlock';

type Row = [situation: Partial<OfferSituation>, buttons: ButtonOrBox[]];

// The first row whose values all hold gives the buttons, from the top down.

const FIRST_DESIGN: Row[] = [
  [{ isUnlocked: true, isActivated: false }, ['claim', 'continueSecond']],
  [{ isMember: true, wasActive: true }, ['use']],
  [{ isMember: true }, ['continue']],
  [{ wasActive: true }, ['join', 'use']],
  [{}, ['join', 'continue']],
];

const SECOND_DESIGN: Row[] = [
  [{ isAffiliate: true, isMember: true }, ['useDiscount']],
  [{ isAffiliate: true }, ['joinForDiscount', 'useDiscountSecond']],
  [
    { isMember: false, isUnlocked: false, isActivated: false },
    ['join', 'pointsToUnlock', 'continueSecond'],
  ],
  [{ isMember: false }, ['join', 'continueSecond']],
  [{ isUnlocked: true, isActivated: true }, ['claimed', 'useSecond']],
  [{ isUnlocked: true }, ['claim', 'continueSecond']],
  [{ isActivated: true }, ['useSecond']],
  [{}, ['pointsToUnlock', 'continueSecond']],
];

export const getOfferButtons = (isRedesigned: boolean, situation: OfferSituation) => {
  const rows = isRedesigned ? SECOND_DESIGN : FIRST_DESIGN;
  const names = Object.keys(situation) as (keyof OfferSituation)[];
  const row = rows.find(([wanted]) =>
    names.every(name => wanted[name] === undefined || wanted[name] === situation[name]),
  );
  return row?.[1] ?? [];
};
