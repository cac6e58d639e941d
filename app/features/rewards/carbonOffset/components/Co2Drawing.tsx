import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

export const Co2Drawing = () => (
  <View style={[s.aic, s.jcc]}>
    <Svg height={30} viewBox="0 0 40 30" width={40}>
      <Path
        d="M9.5 28a8.5 8.5 0 0 1-1.3-16.9A11.5 11.5 0 0 1 30.5 10a9 9 0 0 1-.5 18Z"
        fill={palette.black}
      />
    </Svg>
    <LMText
      allowFontScaling={false}
      I18nId="carbonOffset.insights.circleText"
      style={[s.absolute, s.f8, s.b, s.white, s.pt1]}
    />
  </View>
);
