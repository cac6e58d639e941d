import { TouchableOpacity, View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { HELP_STEPS } from '../../constants';
import { getCopyForMerchant } from '../../getCopyForMerchant';
import type { GhostCardMerchant } from '../../merchant';

interface Props {
  merchant: GhostCardMerchant;
  currentSlideIndex: number;
  onStepPress: (index: number) => void;
}

export const HelpSteps = ({ merchant, currentSlideIndex, onStepPress }: Props) => (
  <View style={[s.ph3, s.mb3]}>
    {HELP_STEPS.map((step, index) => {
      const prefix = `ghostCard.help.carouselSteps.${step}`;
      const isCurrent = index === currentSlideIndex;
      const style = [s.f6, isCurrent ? [s.black, s.b] : s.gray50];
      return (
        <TouchableOpacity
          key={`gc-help-step-${step - 1}`}
          accessibilityRole="button"
          activeOpacity={0.8}
          disabled={isCurrent}
          onPress={() => onStepPress(index)}
          style={[s.flx_row, s.pv1]}
        >
          <LMText style={[style, { minWidth: 28 }]}>{`0${step} `}</LMText>
          <LMText style={[style, s.flx_i]}>
            {getCopyForMerchant(prefix, merchant, `${prefix}.default`)}
          </LMText>
        </TouchableOpacity>
      );
    })}
  </View>
);
