/** In the order of the week. */
export const days = {
  monday: 'MONDAY',
  tuesday: 'TUESDAY',
  wednesday: 'WEDNESDAY',
  thursday: 'THURSDAY',
  friday: 'FRIDAY',
} as const;

/** The consumer tag that holds "true" once a day has been set. */
export const HAS_USED_ALIGN_PAY_DAY = 'mobile.has-used-align-pay-day';
