import { AD_TYPE, ZONE } from '../ads/adTypes';
import { brandOf } from '../state/brands';
import type { FeatureSets } from './types';

const AD_SLOT = { ad_zone_ids: [ZONE.profile], ad_types: [AD_TYPE.banner], ad_count: 5 };

export const profile: FeatureSets = ({ anonymous, country }) => {
  if (anonymous || !country) return {};
  const isEuropean = brandOf(country) === 'Varnel';
  return {
    both: { 'eu-variant': { enabled: isEuropean } },
    newest: {
      'settings-marketing-redesign': true,
      'personalized-ads': true,
      'settings-show-privacy-policy-row': { enabled: !isEuropean },
    },
    // The ads take the place of the profile tab's own suggestions, which the other countries show.
    older: { kevel_profile_ad_slot1: { ...AD_SLOT, enabled: ['US', 'CA'].includes(country) } },
  };
};
