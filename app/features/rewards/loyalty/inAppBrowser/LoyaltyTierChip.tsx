/*
 * Shows the name of a tier in a small chip coloured to match it.
 */
import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { TIER_COLOURS } from '../giftCards/tierColours';

/**
 * Gold is settled before the shared table is asked, so an entry for it there has no effect here. A
 * tier missing from the table gets gray96.
 */
const getTierChipBackgroundColor = (tier: string) =>
  tier === 'Gold' ? palette.accessory2 : (TIER_COLOURS[tier] ?? palette.gray96);

export const LoyaltyTierChip = ({ tier }: { tier: string }) => (
  <View style={[s.br5, s.ph2, s.pv1, { backgroundColor: getTierChipBackgroundColor(tier) }]}>
    <LMText numberOfLines={1} style={[s.f7, s.b]}>
      {tier}
    </LMText>
  </View>
);
