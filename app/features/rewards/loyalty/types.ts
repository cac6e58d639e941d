/** What a payment has earned. */
export interface LoyaltyToastInfo {
  toastType?: 'default' | 'points' | 'tier' | 'offer';
  tierEarned?: string | null;
  pointsEarned?: string | null;
}

interface LoyaltyErrors {
  errorKey: string | null;
  errorMessage: string | null;
}

export const LOYALTY_OFFERS_STATUSES = {
  /** Claimed, and not used yet. */
  ACTIVATED: 'ACTIVATED',
  /** Can be claimed. */
  AVAILABLE: 'AVAILABLE',
  EXPIRED: 'EXPIRED',
  REDEEMED: 'REDEEMED',
} as const;

export type LoyaltyOfferStatus =
  (typeof LOYALTY_OFFERS_STATUSES)[keyof typeof LOYALTY_OFFERS_STATUSES];

export type LoyaltyOfferChannel = 'ONLINE' | 'IN_STORE';

/** An offer of the program, a shop's discount code or a coupon of the promo wallet. */
export interface LoyaltyOffer {
  channels: LoyaltyOfferChannel[];
  daysToRedeemAfterActivation: number | null;
  description: string;
  endDate: string;
  locations: string;
  /** Empty for an offer that holds anywhere. */
  merchantIds: (number | string)[];
  merchantName: string;
  /** The store's id in the shop directory; 0 for any store. */
  merchantShopId: number;
  merchantShopLogoUrl: string;
  merchantShopUrl: string;
  offerId: number;
  pointsEarnedTowardNextOffer: number;
  startDate: string;
  activatedDate: string;
  /** When a claimed offer lapses. */
  expirationDate: string;
  redemptionDate: string;
  status: LoyaltyOfferStatus | null;
  termsAndConditions: string;
  merchantShopMainImageUrl: string;
  headlineShortTitle: string;
  headlineTitle: string | null;
  headlineText: string | null;
  isFreeToActivate: boolean;
  totalPointsForNextOffer: number;
  /** How many offers the consumer can claim now. */
  availableOffersCount: number;
  /** Has a discount code. */
  isAffiliateOffer: boolean;
  /** The store takes the single-use card. */
  isSUP: boolean;
  couponCode?: string;
  minPurchase?: number;
}

export interface LoyaltyStatus extends LoyaltyErrors {
  isFetching: boolean;
  isEnrolled: boolean;
  isLocked: boolean;
  /** A `tierId`. */
  currentTier: string;
  eligibleForGiftCard: boolean;
  /** As shown. */
  statusExpirationDate: string;
  isHeldoutFromChallenges: boolean;
  isHeldoutFrom60DaysQuest: boolean;
  /** Gift cards are unlocked tier by tier. */
  giftCardTieringEnabled: boolean;
  hasDoneFirstFetch: boolean;
  hasBeenOneYearSinceFirstOrder: boolean;
  statusCreationDate: string;
  isHeldoutFromGroupPointChallenges: boolean;
}

/** Another way to earn points. */
export interface LoyaltyBonusPoint {
  title: string;
  points: string | number;
  acquired: boolean;
  actionLink?: string | null;
  isChallenge?: boolean;
  isGroupChallenge?: boolean;
}

export interface LoyaltyCycleProgress {
  /** As shown, like `endDate`. */
  startDate: string;
  endDate: string;
  pointsToNextTier: number | null;
  pointsToKeepCurrTier: number | null;
  pointsToNextOffer: number;
  /** A `tierId`, like `earnedTier`. */
  nextTier: string | null;
  currentPoints: number;
  earnedTier: string;
  numOfLatePayments: number;
  maximumLatePayments: number;
  bonusPoints: LoyaltyBonusPoint[];
  totalBonusPoints: number;
}

export interface LoyaltyTierBenefit {
  title: string;
  /** An emoji. */
  icon: string;
  description: string;
  /** "giftCard" for the gift cards. */
  benefitType: string;
  /** Paying nothing up front, which can be switched. */
  npufBenefit: boolean;
  /** Paragraphs of HTML. */
  contents?: string[];
  actionLink?: string | null;
  actionTitle?: string | null;
}

export interface LoyaltyTier {
  tierId: string;
  tierName: string;
  eligiblePoints: number;
  benefits: LoyaltyTierBenefit[];
}

/** A paragraph of HTML, or a table. */
export type ChangePaymentDateEntry = string | { label: string; value: string | number }[];

interface LoyaltyOffersState extends LoyaltyErrors {
  isFetching: boolean;
  hasDoneFirstFetch: boolean;
  offers: LoyaltyOffer[];
  availableOffersCurrentCycle: number;
  availableOffersCount: number;
}

type MaybeText = string | null;

export interface AffiliateOfferResource {
  id: string;
  attributes: {
    store_id?: number | string | null;
    teaser?: MaybeText;
    text?: MaybeText;
    starts_at?: MaybeText;
    ends_at?: MaybeText;
    expired?: boolean | null;
    terms?: MaybeText;
    coupon_code?: MaybeText;
    min_purchase_threshold?: number | null;
  };
}

export interface AffiliateStoreResource {
  id: string;
  attributes: {
    name?: MaybeText;
    description?: MaybeText;
    merchant_id?: number | string | null;
    shop_url?: MaybeText;
    logo_url?: MaybeText;
    main_image_url?: MaybeText;
    banner_image_url?: MaybeText;
    single_use_payment?: boolean | null;
  };
}

export interface AffiliateOffersAnswer {
  data?: AffiliateOfferResource[];
  /** Missing where no offer names a store. */
  included?: AffiliateStoreResource[];
}

export interface LoyaltyGiftCardItem {
  id: string;
  link: string;
  merchantName: string;
  /** The name of the tier that unlocks the card. */
  tierLevel: string;
  imageUrl: string;
  supplier: string;
}

export interface GroupPointChallengeMember {
  consumerUuid: string;
  name: string;
  purchaseCount: number;
  sharedInvitePoints: number;
}

interface GroupPointChallengeTeam {
  challengeUuid: string;
  teamUuid: string;
  purchaseCount: number;
  isCompleted: boolean;
  users?: GroupPointChallengeMember[];
}

export interface GroupPointChallenge {
  uuid: string;
  title: string;
  /** A time, then its zone in square brackets, like `endTime`. */
  startTime: string;
  endTime: string;
  /** How many purchases complete the challenge, and how many members a team takes. */
  purchaseGoal: number;
  expectedNuvraReward: number;
  /** False after a late payment. */
  eligibleForAward: boolean;
  isOptedIn: boolean;
  sharedInvite: boolean;
  shareInvitePointIncentive: number;
  customLogo?: string | null;
  successLogo?: string | null;
  shareJoinGraphic?: string | null;
  shareSuccessGraphic?: string | null;
  /** None for who is in no team. */
  teamCurrentStatus: GroupPointChallengeTeam | null;
}

export interface GroupPointChallengesState extends LoyaltyErrors {
  isFetching: boolean;
  data: GroupPointChallenge[];
  challengeFromInvite: GroupPointChallenge | null;
  isFetchingSharedInvite: boolean;
}

interface SixtyDayQuestInfo extends LoyaltyErrors {
  questStartDate: string | null;
  questLastEntryDate: string | null;
}

interface NPUFEnrollment {
  isEnrolled?: boolean;
  isFetching: boolean;
  /** Whether the enrolment isn't known. */
  error: boolean;
}

export interface LoyaltyState {
  isHeldOut: boolean;
  showHubTutorial: boolean;
  showTierUnlockedBottomSheet: boolean;
  showInAppBrowserOfferToast: boolean;
  showOfferSharingTooltip: boolean;
  offers: LoyaltyOffersState;
  nuvraAffiliateOffers: LoyaltyErrors & {
    isFetching: boolean;
    affiliateOffers: AffiliateOffersAnswer;
  };
  offerInfo: { pointsPerOffer: number };
  status: LoyaltyStatus;
  cycleProgress: LoyaltyCycleProgress;
  changePaymentDate: { content: ChangePaymentDateEntry[] } | null;
  /** Lowest first. */
  tiers: LoyaltyTier[];
  giftCards: LoyaltyErrors & { isFetching: boolean; giftCards: LoyaltyGiftCardItem[] };
  NPUFEnrollment: NPUFEnrollment;
  groupPointChallenges: GroupPointChallengesState;
  sixtyDayQuest: SixtyDayQuestInfo;
}

// Answers, whose fields may be missing or of another kind

export interface LoyaltyStatusAnswer {
  nuvraStatus?: Record<string, unknown> | null;
  cycleProgress?: Record<string, unknown> | null;
  offerInfo?: Record<string, unknown> | null;
  changePaymentDate?: { content?: ChangePaymentDateEntry[] | null } | null;
  tiers?: LoyaltyTier[] | null;
}

export interface LoyaltyOffersAnswer {
  offers?: Record<string, unknown>[] | null;
  availableOffersCount?: number | null;
  availableOffersCurrentCycleCount?: number | null;
  pointsEarnedTowardNextOffer?: number | null;
  totalPointsForNextOffer?: number | null;
}

export interface EnrollmentAnswer {
  isEnrolled?: boolean | null;
}

export interface GiftCardsAnswer {
  data?:
    | {
        id?: string | null;
        links?: { self?: MaybeText } | null;
        attributes?: {
          name?: MaybeText;
          tier_level?: MaybeText;
          imageUrl?: MaybeText;
          supplier?: MaybeText;
        } | null;
      }[]
    | null;
}

export interface NPUFAnswer {
  npufEnrollment: boolean;
}

export interface GPCOptInAnswer {
  isOptedIn?: boolean | null;
  teamCurrentStatus?: GroupPointChallengeTeam | null;
}

export interface GPCTeamAnswer {
  groupPointChallenge: GroupPointChallenge;
}

export interface GPCSharedInviteAnswer {
  groupPointChallengeUuid: string;
  sharedInvite: boolean;
  consumerUuid: string;
}

export interface SixtyDayQuestAnswer {
  questStartDate?: string | null;
  questLastEntryDate?: string | null;
}
