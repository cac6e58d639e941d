import { Animated, View } from 'react-native';

import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { ProgressProps } from '../header/types';
import { useProgress } from '../header/useProgress';

const HEIGHT = 30;
const frame = { padding: 5, borderWidth: 0.5 };
/** An empty bar keeps a dot. */
const fill = { height: HEIGHT, minWidth: HEIGHT };
const mark = { width: 20, marginRight: 5 };

export const PaymentProgressBar = (props: ProgressProps & { progressBarColor: string }) => {
  const { width, spoken } = useProgress(props);
  return (
    <View {...spoken} style={[s.w_100, s.bg_white, s.br5, s.b__gray80, frame]}>
      <View style={[s.br5, { backgroundColor: props.progressUnderlayColor }]}>
        <Animated.View
          style={[s.br5, s.jcc, s.aife, fill, { width, backgroundColor: props.progressBarColor }]}
        >
          <LumoraIcon color={palette.white} style={mark} />
        </Animated.View>
      </View>
    </View>
  );
};
