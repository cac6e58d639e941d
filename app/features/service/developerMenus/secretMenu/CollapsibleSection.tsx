import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet, TouchableOpacity, View } from 'react-native';

import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { ChevronIconUp } from '#/core/icons/ChevronIconUp';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const MOVE = { duration: 300, easing: Easing.inOut(Easing.ease), useNativeDriver: false };

interface Props {
  title: string;
  children: ReactNode;
}

export const CollapsibleSection = ({ title, children }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [bodyHeight, setBodyHeight] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));

  const toggle = () => {
    setIsOpen(!isOpen);
    Animated.timing(progress, { ...MOVE, toValue: isOpen ? 0 : 1 }).start();
  };

  const Chevron = isOpen ? ChevronIconUp : ChevronIconThinDown;
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [0, bodyHeight] });
  const opacity = progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0.2, 0.2, 1] });
  return (
    <View style={[s.bb, s.b__gray80]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[s.flx_row, s.aic, s.pv3]}
      >
        <LMText style={[s.flx_i, s.b, s.mr2, styles.title]}>{title}</LMText>
        <Chevron color={palette.black} size={10} />
      </TouchableOpacity>
      <Animated.View aria-hidden={!isOpen} style={[s.of_hidden, { height, opacity }]}>
        <View
          onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
          style={[s.pb3, styles.body]}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { fontSize: 18 },
  body: { position: 'absolute', top: 0, left: 0, right: 0 },
});
