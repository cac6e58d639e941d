import { Animated, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { SubtractIcon } from '#/core/icons/SubtractIcon';
import { useAppDispatch } from '#/core/state/hooks';
import { clearSearchResults } from '../actions';
import { useEasedSwitch } from './useEasedSwitch';

interface Props {
  searchMode: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const REACH = { top: 10, left: 5, right: 10, bottom: 10 };

export const ClearSearchButton = ({ searchMode, onPress, style }: Props) => {
  const dispatch = useAppDispatch();
  const opacity = useEasedSwitch(searchMode, { from: 0 });
  const clear = () => {
    dispatch(clearSearchResults());
    onPress?.();
  };
  return (
    <Animated.View style={[style, { opacity }]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('search.bar.clear')}
        hitSlop={REACH}
        onPress={clear}
        testID="clearSearchButton"
      >
        <SubtractIcon size={20} />
      </TouchableOpacity>
    </Animated.View>
  );
};
