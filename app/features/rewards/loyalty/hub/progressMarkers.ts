import { t } from '#/core/i18n/I18n';
import type { LoyaltyTier } from '../types';

export interface ProgressBarMarker {
  points: number;
  label: string;
  achieved: boolean;
}

/** The back-end sets what a tier and an offer take. */
export interface Progress {
  currentPoints: number;
  /** Lowest first. */
  tiers: readonly LoyaltyTier[];
  pointsPerOffer: number;
}

/** How many points the whole bar stands for. */
export const getSpan = ({ currentPoints, tiers, pointsPerOffer }: Progress) =>
  Math.max(currentPoints, tiers.at(-1)?.eligiblePoints ?? 0) +
  3 * pointsPerOffer +
  Math.round(pointsPerOffer / 3);

const getOfferMarkers = (progress: Progress) => {
  const { currentPoints, pointsPerOffer } = progress;
  if (pointsPerOffer <= 0) return [];
  const count = Math.ceil(getSpan(progress) / pointsPerOffer) - 1;
  return Array.from({ length: count }, (_, index): ProgressBarMarker => {
    const points = (index + 1) * pointsPerOffer;
    const achieved = points <= currentPoints;
    const isNext = !achieved && points <= currentPoints + pointsPerOffer;
    const label = isNext
      ? t('loyaltyV2.status.progressBar.nextOfferLabel')
      : t('loyaltyV2.status.progressBar.offerLabel');
    return { points, achieved, label };
  });
};

const getTierMarkers = ({ currentPoints, tiers, pointsPerOffer }: Progress) =>
  tiers.map(({ tierName, eligiblePoints }): ProgressBarMarker => {
    const points = eligiblePoints ?? 0;
    const bringsOffer = pointsPerOffer > 0 && points % pointsPerOffer === 0;
    return {
      points,
      label: bringsOffer
        ? t('loyaltyV2.status.progressBar.tierAndOfferLabel', { tier: tierName })
        : tierName,
      achieved: points !== 0 && points <= currentPoints,
    };
  });

/** What the points unlock along the bar. A tier takes the place of an offer at the same points. */
export const getMarkers = (progress: Progress, isLastTierHidden: boolean) => {
  const tierMarkers = getTierMarkers(progress);
  if (isLastTierHidden) tierMarkers.pop();
  const byPoints = new Map<number, ProgressBarMarker>();
  for (const marker of [...tierMarkers, ...getOfferMarkers(progress)]) {
    if (!byPoints.has(marker.points)) byPoints.set(marker.points, marker);
  }
  byPoints.delete(0);
  return [...byPoints.values()];
};
