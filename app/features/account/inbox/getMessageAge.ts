import { t } from '#/core/i18n/I18n';
import { getTimeElapsed } from '#/core/i18n/timeDiff';

/** How long ago, in the largest unit that fits: "5m", "3h", "2d", "6w", "1y". */
export const getMessageAge = (createTime: string): string => {
  const { asMinutes, asHours, asDays, asWeeks, asYears } = getTimeElapsed(createTime);
  if (asMinutes < 60) return t('inbox.age.minutes', { number: asMinutes });
  if (asHours < 24) return t('inbox.age.hours', { number: asHours });
  if (asDays < 7) return t('inbox.age.days', { number: asDays });
  return asYears < 1
    ? t('inbox.age.weeks', { number: asWeeks })
    : t('inbox.age.years', { number: asYears });
};
