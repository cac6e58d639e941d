import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

const MEMBERS = ['first', 'second', 'third'];
const TEXT_LINES = ['first', 'second', 'third'];
const round = { borderRadius: 24 };

export const LoyaltyGPCScreenLoading = ({ onBack }: { onBack: () => void }) => (
  <View style={[s.flx_i, s.bg_white]}>
    <SafeAreaView edges={['top']} style={[s.absolute, { zIndex: 1 }]}>
      <LMBackButton color={palette.black} onPress={onBack} />
    </SafeAreaView>
    <LMHorizontalLoader width="100%" height={280} />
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
