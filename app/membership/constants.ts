export const MEMBERSHIP_STATUS = {
  INELIGIBLE: 'ineligible',
} as const;
