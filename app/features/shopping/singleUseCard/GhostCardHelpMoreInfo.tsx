import { View } from 'react-native';

import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { HELP_STEPS } from './constants';
import { getCopyForMerchant } from './getCopyForMerchant';
import type { GhostCardMerchant } from './merchant';

const TAGS_STYLES = { li: { color: palette.black } };

export const GhostCardHelpMoreInfo = ({ merchant }: { merchant: GhostCardMerchant }) => {
  const copyOf = (step: number, part: 'title' | 'description') => {
    const prefix = `ghostCard.help.moreInfoSteps.${step}.${part}`;
    return getCopyForMerchant(prefix, merchant, `${prefix}.default`) ?? '';
  };
  return HELP_STEPS.map(step => (
    <View key={step} style={s.mb4}>
      <LMText accessibilityRole="header" style={[s.f5, s.b, s.mb2]}>
        {`0${step} ${copyOf(step, 'title')}`}
      </LMText>
      <LMHtmlText html={copyOf(step, 'description')} fontSize={sizes.f5} tagsStyles={TAGS_STYLES} />
    </View>
  ));
};
