import { getTimeElapsed } from '../i18n/timeDiff';

/** How long ago, in the largest unit that fits: "5m", "3h", "2d", "6w", "1y". */
export const getMessageAge = (createTime: string): string => {
  const { asMinutes, asHours, asDays, asWeeks, asYears } = getTimeElapsed(createTime);
  if (asMinutes < 60) return `${asMinutes}m`;
  if (asHours < 24) return `${asHours}h`;
  if (asDays < 7) return `${asDays}d`;
  return asYears < 1 ? `${asWeeks}w` : `${asYears}y`;
};
