import type { ReactElement } from 'react';
import { View, type ViewStyle } from 'react-native';

import { GiftboxIcon } from '#/core/icons/GiftboxIcon';
import { InstoreCardIcon } from '#/core/icons/InstoreCardIcon';
import { InstoreShoppingIcon } from '#/core/icons/InstoreShoppingIcon';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { PhoneWithSparklesIcon } from '#/core/icons/PhoneWithSparklesIcon';
import { SUPMerchantsIcon } from '#/core/icons/SUPMerchantsIcon';
import { TreatYoSelfCakeIcon } from '#/core/icons/TreatYoSelfCakeIcon';
import type { AchievementId } from './achievements';

const raised: ViewStyle = { top: -10 };
const toTheRight: ViewStyle = { left: 10 };
const OVERHANG = 20;
const aboveText: ViewStyle = { marginBottom: OVERHANG };
const atTheCorner: ViewStyle = { position: 'absolute', bottom: -OVERHANG, right: -24 };

export const ACHIEVEMENT_ART: Record<AchievementId, ReactElement> = {
  downloadApp: <PhoneWithSparklesIcon style={raised} />,
  joinNuvraRewards: (
    <View style={aboveText}>
      <NuvraIcon size={48} />
      <View style={atTheCorner}>
        <GiftboxIcon size={44} />
      </View>
    </View>
  ),
  firstPurchase: <TreatYoSelfCakeIcon />,
  shopSUP: <SUPMerchantsIcon />,
  setUpLMCard: <InstoreCardIcon />,
  inStorePurchase: <InstoreShoppingIcon style={toTheRight} />,
};
