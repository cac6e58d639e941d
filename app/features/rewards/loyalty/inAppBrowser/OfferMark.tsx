import { View, type ViewStyle } from 'react-native';

import { CheckIcon } from '#/core/icons/CheckIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  isApplied: boolean;
  /** None without a text. */
  count?: string;
}

const SIZE = 20;
const corner: ViewStyle = { top: -8, right: -8, minWidth: SIZE, height: SIZE, borderRadius: SIZE };

/** At the corner of the browser's offers button: a tick, or how many there are. */
export const OfferMark = ({ isApplied, count }: Props) => {
  if (isApplied) {
    return (
      <View style={[s.absolute, s.bg_white, s.aic, s.jcc, corner]}>
        <CheckIcon size={SIZE - 4} testID="checkIcon" />
      </View>
    );
  }
  return count ? (
    <View style={[s.absolute, s.bg_primary, s.aic, s.jcc, corner]}>
      <LMText maxFontSizeMultiplier={1} style={[s.f8, s.b]}>
        {count}
      </LMText>
    </View>
  ) : null;
};
