import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s } from '#/core/styles/tachyons';

export const LoyaltyActivatedOfferCardLoading = () => (
  <View aria-busy style={[s.flx_row, s.mh3, s.mv2]}>
    <LMHorizontalLoader width={64} height={64} />
    <View style={[s.flx_i, s.ml3]}>
      <View style={[s.flx_row, s.jcsb]}>
        <LMHorizontalLoader width="30%" height={14} />
        <LMHorizontalLoader width="30%" height={14} />
      </View>
      <LMHorizontalLoader width="100%" height={16} style={s.mt2} />
      <LMHorizontalLoader width="60%" height={16} style={s.mt1} />
      <LMHorizontalLoader width={96} height={32} style={s.mt2} />
    </View>
  </View>
);
