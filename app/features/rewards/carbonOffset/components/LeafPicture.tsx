import { View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export const LeafPicture = () => (
  <View aria-hidden>
    <Svg height={88} viewBox="0 0 88 88" width={88}>
      <Circle cx={44} cy={44} fill="#E2F3E8" r={44} />
      <Path d="M38 58C25 60 15 52 14 38c14-1 24 6 24 20Z" fill="#8CCDA3" />
      <Path d="M41 54C33 33 47 17 70 16c4 23-6 39-29 38Z" fill={palette.green} />
      <Path
        d="M38 76c-1-9 0-16 3-22M38 62c-3-7-8-12-15-17"
        fill="none"
        stroke={palette.mossGem}
        strokeLinecap="round"
        strokeWidth={2.5}
      />
      <Path
        d="M42 52c5-10 11-18 20-26M49 41v-9M49 41l10-1"
        fill="none"
        stroke="#E2F3E8"
        strokeLinecap="round"
        strokeWidth={2}
      />
    </Svg>
  </View>
);
