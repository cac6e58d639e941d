import type { CountryCode } from '#/core/constants/regions';
import { sentenceCase } from '#/core/helpers/strings';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { formatOfferEnd } from '#/features/shopping/offers/offerEnd';
import type { LoyaltyOffer, LoyaltyOfferChannel } from '../types';
import { getIsFreeToActivateOffer, getIsWelcomeOffer } from './offerRules';

type MaybeOffer = LoyaltyOffer | null | undefined;
type MaybeDate = string | null | undefined;

/** A start or an end within so many days gets a label. */
const LABEL_DAYS = 2;

/** "3 days", "a month". */
export const getRemainingTime = (date: string) => dayjs(date).fromNow(true);

/** `isOnline` gives the wording for a discount code, which holds bold markup. */
export const getTimeRemainingText = (endDate: MaybeDate, isOnline = false) => {
  if (!endDate) return '';
  const days = dateFormatter.getDaysRemaining(endDate);
  if (days === null) return '';
  if (days < 0) return t('loyaltyV2.offers.expired', { date: formatOfferEnd(dayjs(endDate)) });
  const remainingTime = getRemainingTime(endDate);
  return sentenceCase(
    isOnline
      ? t('loyaltyV2.activeOffersSection.expiresIn', {
          offerType: t('loyaltyV2.offers.onlineChannel'),
          remainingTime,
        })
      : t('loyaltyV2.offers.remainingTimeLeft', { remainingTime }),
  );
};

/** The label of a card whose offer is new or about to end. */
export const getOfferHeuristic = (
  startDate: MaybeDate,
  endDate: MaybeDate,
  isAlmostGone = false,
) => {
  const elapsed = startDate ? dateFormatter.getDaysElapsed(startDate) : null;
  if (elapsed !== null && elapsed <= LABEL_DAYS) return t('loyaltyV2.offers.heuristicsText.new');
  const remaining = endDate ? dateFormatter.getDaysRemaining(endDate) : null;
  if (remaining === null || remaining > LABEL_DAYS) return null;
  return t(`loyaltyV2.offers.heuristicsText.${isAlmostGone ? 'almostGone' : 'endingSoon'}`);
};

const pluralOf = (quantity: number) => {
  if (quantity <= 0) return 'Empty';
  return quantity === 1 ? 'Singular' : 'Plural';
};

/** May hold bold markup. */
export const getNumberOfOffersToActivate = (quantity: number) =>
  t(`loyaltyV2.offers.toActivate${pluralOf(quantity)}`, { quantity });

export const getNumberOfOffersToActivateRedesignCopy = (quantity: number) =>
  t(`loyaltyV2.offers.drawerRedesignCopy.toActivate${pluralOf(quantity)}`, { quantity });

/** May hold bold markup. */
export const getUserOffersCountText = (quantity: number) =>
  t(`loyaltyV2.activeOffersSection.subTitle${pluralOf(quantity)}`, { quantity });

export const getMissingPointsToActivateOfferRedesignCopy = (earned: number, needed: number) =>
  t('loyaltyV2.offers.drawerRedesignCopy.missingPointsToActivate', { points: needed - earned });

export const getMissingPointsToUnlock = (earned: number, needed: number) =>
  t('loyaltyV2.offers.missingPointsToUnlock', { points: needed - earned });

/** What the final payment brings. Holds bold markup. */
export const renderPointsText = (
  unlocksOffer: boolean,
  unlocksTier: boolean,
  points: number,
  tierName: string,
) => {
  const group = 'loyaltyV2.inAppBrowserV2.bottomSheet';
  const values = { points, tierName };
  if (unlocksOffer && unlocksTier) return t(`${group}.earnPointsAndUnlockOfferAndTier`, values);
  if (unlocksOffer) return t(`${group}.earnPointsAndUnlockOffer`, values);
  if (unlocksTier) return t(`${group}.earnPointsAndUnlockTier`, values);
  return t(`${group}.earnPointsWithFinalPayment`, values);
};

export const getEarnPointsTitle = (points: number | null) =>
  points === null || points <= 0
    ? t('loyaltyV2.giftCards.earnPointsGeneric')
    : t('loyaltyV2.giftCards.earnPoints', { points });

const CHANNEL_NAMES: Partial<Record<string, 'inStore' | 'online'>> = {
  IN_STORE: 'inStore',
  ONLINE: 'online',
};

const channelText = (
  channels: readonly LoyaltyOfferChannel[],
  ending: 'Channel' | 'OnlyChannel',
) => {
  if (channels.length > 1) return t('loyaltyV2.offers.inStoreAndOnlineChannel');
  const name = channels.length ? CHANNEL_NAMES[channels[0]] : undefined;
  return name ? t(`loyaltyV2.offers.${name}${ending}`) : '';
};

/** "In-store only", "In-store & online". */
export const getChannelsText = (channels: readonly LoyaltyOfferChannel[]) =>
  channelText(channels, 'OnlyChannel');

/** "Online offer ends in". */
export const getOfferEndsInText = (channels: readonly LoyaltyOfferChannel[]) => {
  const channel = channelText(channels, 'Channel');
  return channel && t('loyaltyV2.inAppBrowserV2.bottomSheet.offerEndsIn', { channel });
};

export const getOfferTitle = ({
  isAffiliateOffer,
  headlineTitle,
  headlineText,
  description,
}: LoyaltyOffer) => {
  if (isAffiliateOffer) return headlineText ?? description;
  return headlineTitle && headlineText ? `${headlineTitle} ${headlineText}` : description;
};

export const getOfferChipText = (offer: MaybeOffer) => {
  if (getIsFreeToActivateOffer(offer)) return t('loyaltyV2.claimableOffersSection.freeChip');
  return t(`loyaltyV2.offers.${offer?.isAffiliateOffer ? 'discount' : 'nuvraOffer'}`);
};

export const getOfferBottomSheetChipText = (offer: MaybeOffer) =>
  getIsWelcomeOffer(offer)
    ? t('loyaltyV2.claimableOffersSection.welcomeChip')
    : getOfferChipText(offer);

/** The smallest purchase that earns points: "$40". */
export const getPurchaseAmountByCountry = (country: CountryCode) =>
  formatNumberAsMoney(country === 'GB' ? 25 : 40, country, true);
