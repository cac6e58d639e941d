import { View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { TIER_COLOURS } from './tierColours';

const place: ViewStyle = { top: 6, right: 10 };

/** Says which tier unlocks a card. */
export const GiftCardTierChip = ({ tier }: { tier: string }) => (
  <View
    style={[
      s.absolute,
      s.br5,
      s.ph2,
      place,
      { backgroundColor: TIER_COLOURS[tier] ?? palette.gray96 },
    ]}
  >
    <LMText numberOfLines={1} style={[s.f8, s.b]}>
      {tier}
    </LMText>
  </View>
);
