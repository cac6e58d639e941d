import { View } from 'react-native';

import { LMHorizontalLoader } from '../../../sharedComponents/text/LMHorizontalLoader';
import { s, sizes } from '../../../styles/tachyons';
import { gpcHeroHeight } from './hero';

const MEMBERS = ['first', 'second', 'third'];
const TEXT_LINES = ['first', 'second', 'third'];
const round = { borderRadius: 24 };

export const LoyaltyGPCScreenLoading = () => (
  <View style={[s.flx_i, s.bg_white]}>
    <LMHorizontalLoader width="100%" height={gpcHeroHeight} />
    <View style={[s.pa3, { rowGap: sizes.pa3 }]}>
      <LMHorizontalLoader width="50%" height={32} />
      {TEXT_LINES.map(line => (
        <LMHorizontalLoader key={line} width="100%" height={16} />
      ))}
      {MEMBERS.map(member => (
        <View key={member} style={[s.flx_row, s.aic]}>
          <LMHorizontalLoader width={48} height={48} style={round} />
          <View style={[s.flx_i, s.ml3, { rowGap: sizes.pa2 }]}>
            <LMHorizontalLoader width="80%" height={14} />
            <LMHorizontalLoader width="80%" height={14} />
          </View>
        </View>
      ))}
      <LMHorizontalLoader width="100%" height={48} />
    </View>
  </View>
);
