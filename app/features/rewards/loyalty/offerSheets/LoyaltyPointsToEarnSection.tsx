import { Pressable, View, type ViewStyle } from 'react-native';

import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { FINAL_PAYMENT_POINTS } from '../constants';
import { getIsEnrolled } from '../selectors';

interface Props {
  /** May hold bold markup. */
  explanationText: string;
  pointsToEarn?: number;
  onLearnMorePressed?: () => void;
}

const pill: ViewStyle = { borderRadius: 8 };
const shrinking = { flexShrink: 1 };
const fade = ({ pressed }: { pressed: boolean }) => ({ opacity: pressed ? 0.2 : 1 });

export const LoyaltyPointsToEarnSection = ({
  explanationText,
  pointsToEarn = FINAL_PAYMENT_POINTS,
  onLearnMorePressed,
}: Props) => {
  const isEnrolled = useAppSelector(getIsEnrolled);
  return (
    <View style={[s.flx_row, s.aic, s.bg_gray96, s.br4, s.pa3, s.mt3]}>
      <View style={[s.bg_black, s.ph2, s.pv1, s.mr3, pill]}>
        <LMText
          I18nId="loyaltyV2.inAppBrowserV2.pointsToEarn"
          interpolationValues={{ points: pointsToEarn }}
          style={[s.f7, s.b, s.primary]}
        />
      </View>
      <View style={shrinking}>
        <LMMarkupText style={s.f7}>{explanationText}</LMMarkupText>
        {isEnrolled ? null : (
          <Pressable
            accessibilityRole="button"
            hitSlop={HIT_SLOP}
            onPress={onLearnMorePressed}
            style={fade}
          >
            <LMText
              I18nId="loyaltyV2.inAppBrowserV2.bottomSheet.learnMore"
              style={[s.f7, s.b, s.underline]}
            />
          </Pressable>
        )}
      </View>
    </View>
  );
};
