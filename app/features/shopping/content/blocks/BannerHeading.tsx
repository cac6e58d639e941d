/*
 * Lays a white box with subheading and heading over the bottom of a banner, or nothing if both are
 * empty. The strip spans the full width and shortens long texts; the box is narrower, rounded and
 * shows them whole.
 */
import { View, type ViewStyle } from 'react-native';

import { isEmptyString } from '#/core/helpers/strings';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  heading?: string;
  subHeading?: string;
  borderRadius: number;
  isStrip: boolean;
}

const LONGEST_HEADING = 45;
const LONGEST_SUB_HEADING = 55;

const box: ViewStyle = { width: '80%', left: 12, bottom: 12 };
const strip: ViewStyle = { left: 0, right: 0, bottom: 0 };

const cut = (text: string, length: number) => {
  // Splits by code points, so a cut can't halve an emoji made of a surrogate pair. A heading of 45
  // signs stays whole; one of 46 becomes 45 and three dots.
  const signs = Array.from(text);
  return signs.length > length ? `${signs.slice(0, length).join('')}...` : text;
};

export const BannerHeading = ({ heading = '', subHeading = '', borderRadius, isStrip }: Props) => {
  if (isEmptyString(heading) && isEmptyString(subHeading)) return null;
  return (
    <View style={[s.absolute, s.bg_white, s.pa3, isStrip ? strip : [box, { borderRadius }]]}>
      {subHeading ? (
        <LMText style={isStrip ? [s.f7, s.gray40, s.mb1] : [s.f7, s.b]}>
          {isStrip ? cut(subHeading, LONGEST_SUB_HEADING) : subHeading}
        </LMText>
      ) : null}
      {heading ? (
        <LMText style={[s.b, isStrip ? s.f6 : s.f2]}>
          {isStrip ? cut(heading, LONGEST_HEADING) : heading}
        </LMText>
      ) : null}
    </View>
  );
};
