import { useEffect, useState } from 'react';
import { Animated, TouchableOpacity, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  selected: boolean;
  disabled: boolean;
  showsDelete: boolean;
  onDelete: () => void;
}

const HALVES = [0, 0.5, 1];

/** The radio mark of a card's row, which fades into the delete button. */
export const CardInteraction = ({ selected, disabled, showsDelete, onDelete }: Props) => {
  const [fade] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = showsDelete ? 1 : 0;
    const animation = Animated.timing(fade, { toValue, duration: 300, useNativeDriver: !isWeb });
    animation.start();
    return () => animation.stop();
  }, [fade, showsDelete]);

  const opacity = (outputRange: number[]) => ({
    opacity: fade.interpolate({ inputRange: HALVES, outputRange }),
  });
  return (
    <View style={[s.aife, s.jcc]}>
      <Animated.View style={[showsDelete && s.absolute, opacity([1, 0, 0])]}>
        <RadioMark checked selected={selected} disabled={disabled} />
      </Animated.View>
      {showsDelete ? (
        <Animated.View style={opacity([0, 0, 1])}>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={onDelete}
            style={[s.bg_accessory5, s.br3, s.ph3, s.pv2]}
          >
            <LMText I18nId="cards.cardListItem.cardDelete" style={[s.f6, s.white]} />
          </TouchableOpacity>
        </Animated.View>
      ) : null}
    </View>
  );
};
