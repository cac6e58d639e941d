import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { palette } from '#/core/styles/palette';

interface Props {
  /** From 0, closed, to 1, open. */
  transition: Animated.Value;
  hasHistory: boolean;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 14;
const place = { width: SIZE };

/** Keeps its place where there is no history, so that the amounts of all rows line up. */
export const ExpandChevron = ({ transition, hasHistory, style }: Props) => {
  const rotate = transition.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <View style={[place, style]}>
      {hasHistory ? (
        <Animated.View style={{ transform: [{ rotate }] }} testID="expandChevron">
          <ChevronIconThin size={SIZE} color={palette.midGray} />
        </Animated.View>
      ) : null}
    </View>
  );
};
