import type { ReactNode } from 'react';
import { Animated, Modal, Pressable, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';

interface Props {
  isShown: boolean;
  slide: Animated.Value;
  /** How far below its place the panel starts. */
  slideDistance: number;
  onClose: () => void;
  children: ReactNode;
}

/** Darkens the screen and lets the panel rise from its bottom. A tap beside the rows closes it. */
export const PickerOverlay = ({ isShown, slide, slideDistance, onClose, children }: Props) => {
  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [slideDistance, 0] });
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={isShown}
      onRequestClose={onClose}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={overlay}>
        <Animated.View style={[s.w_100, { transform: [{ translateY }] }]}>{children}</Animated.View>
      </Pressable>
    </Modal>
  );
};

const overlay: ViewStyle = {
  flex: 1,
  justifyContent: 'flex-end',
  overflow: 'hidden',
  backgroundColor: 'rgba(0, 0, 0, 0.8)',
  shadowColor: '#666',
  shadowOpacity: 0.2,
  shadowRadius: 4,
  elevation: 2,
};
