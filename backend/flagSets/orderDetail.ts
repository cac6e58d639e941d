import type { FeatureSets } from './types';

/** The menu with icons has English texts only. Elsewhere the header's menu serves. */
const ENGLISH_SPEAKING = ['AU', 'NZ', 'US', 'GB'];

export const orderDetail: FeatureSets = ({ country }) => ({
  both: { 'order-ppa': true },
  newest: {
    'order-detail-redesign': true,
    ...(ENGLISH_SPEAKING.includes(country ?? '') && { 'contact-support-from-order': true }),
  },
});
