/*
 * Maps achievements to their pictures, with small nudges that seat some of the icons in their
 * place. The elements are made once, when the module loads, and take no props from whoever shows
 * them. Typing the table as a full `Record` means that a new achievement id won't compile until it
 * has art here.
 */
import type { ReactElement } from 'react';
import { View, type ViewStyle } from 'react-native';

import { GiftboxIcon } from '../../icons/GiftboxIcon';
import { InstoreCardIcon } from '../../icons/InstoreCardIcon';
import { InstoreShoppingIcon } from '../../icons/InstoreShoppingIcon';
import { NuvraIcon } from '../../icons/NuvraIcon';
import { PhoneWithSparklesIcon } from '../../icons/PhoneWithSparklesIcon';
import { SUPMerchantsIcon } from '../../icons/SUPMerchantsIcon';
import { TreatYoSelfCakeIcon } from '../../icons/TreatYoSelfCakeIcon';
import type { AchievementId } from './achievements';

const raised: ViewStyle = { top: -10 };
const toTheRight: ViewStyle = { left: 10 };
/**
 * Used twice, with opposite signs: the gift box hangs this far below the logo, and the margin
 * reserves the same space, so the box doesn't run into what comes underneath. Change both together
 * through this constant.
 */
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
