import type { CountryCode } from '#/core/constants/regions';

export type AchievementId =
  | 'downloadApp'
  | 'joinNuvraRewards'
  | 'firstPurchase'
  | 'shopSUP'
  | 'setUpLMCard'
  | 'inStorePurchase';

interface QuestAchievement {
  /** `selectors.ts` says when each is complete, `AchievementCard.tsx` what its button does. */
  id: AchievementId;
  titleId: string;
  /** The button's text; none without a button. */
  cta: string;
}

const achievement = (id: AchievementId, title: string, cta: string): QuestAchievement => ({
  id,
  titleId: `loyaltyV2.firstSixtyDays.${title}`,
  cta: cta && `loyaltyV2.firstSixtyDays.${cta}`,
});

const ACHIEVEMENTS = {
  downloadApp: achievement('downloadApp', 'downloadApp', ''),
  joinNuvraRewards: achievement('joinNuvraRewards', 'joinNuvra', 'joinNuvraCta'),
  joinNuvraRewardsNoOffer: achievement('joinNuvraRewards', 'joinNuvraNoOffer', 'joinNuvraCta'),
  firstPurchase: achievement('firstPurchase', 'makeFirstPurchase', 'shopNowCta'),
  shopSUP: achievement('shopSUP', 'shopSUP', 'shopNowCta'),
  setUpLMCard: achievement('setUpLMCard', 'setUpLMCard', 'setUpLMCardCta'),
  inStorePurchase: achievement('inStorePurchase', 'shopInStore', 'shopInStoreCta'),
} as const;

const ACHIEVEMENTS_US = [
  ACHIEVEMENTS.downloadApp,
  ACHIEVEMENTS.joinNuvraRewards,
  ACHIEVEMENTS.firstPurchase,
  ACHIEVEMENTS.shopSUP,
  ACHIEVEMENTS.setUpLMCard,
];

const ACHIEVEMENTS_ANZ = [
  ACHIEVEMENTS.downloadApp,
  ACHIEVEMENTS.joinNuvraRewardsNoOffer,
  ACHIEVEMENTS.firstPurchase,
  ACHIEVEMENTS.setUpLMCard,
  ACHIEVEMENTS.inStorePurchase,
];

const ACHIEVEMENTS_UK = [
  ACHIEVEMENTS.downloadApp,
  ACHIEVEMENTS.joinNuvraRewards,
  ACHIEVEMENTS.firstPurchase,
  ACHIEVEMENTS.setUpLMCard,
];

const LIST_BY_COUNTRY_CODE: Partial<Record<CountryCode, QuestAchievement[]>> = {
  US: ACHIEVEMENTS_US,
  AU: ACHIEVEMENTS_ANZ,
  NZ: ACHIEVEMENTS_ANZ,
  GB: ACHIEVEMENTS_UK,
};

/** In display order. */
export const getAchievementsList = (country: CountryCode): QuestAchievement[] =>
  LIST_BY_COUNTRY_CODE[country] ?? [];
