/*
 * Heads the profile with the consumer's name and a circle of initials. The name shrinks to stay on
 * one line, and the circle is hidden from screen readers because it merely repeats the name.
 */
import { View } from 'react-native';

import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';
import { ConsumerName } from '../components/ConsumerName';
import { getInitials } from '../getInitials';

/**
 * A radius of half the width turns the square into a circle.
 */
const circle = { width: sizes.w3, height: sizes.w3, borderRadius: sizes.w3 / 2 };

export const ProfileHeaderV1 = () => {
  const initials = useAppSelector(getInitials);
  return (
    <View style={[s.flx_row, s.aic, s.mh3, s.mt2]}>
      <ConsumerName
        accessibilityRole="header"
        adjustsFontSizeToFit
        allowFontScaling={false}
        semibold={false}
        numberOfLines={1}
        style={[s.f1, s.b, s.flx_i, s.mr3]}
      />
      <View aria-hidden style={[s.aic, s.jcc, s.bg_gray90, circle]}>
        <LMText maxFontSizeMultiplier={1} style={[s.f4, s.b]}>
          {initials}
        </LMText>
      </View>
    </View>
  );
};
