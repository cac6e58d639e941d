import { type ReactNode, useRef } from 'react';
import { TouchableOpacity } from 'react-native';
import { Swipeable } from 'react-native-gesture-handler';

import { s } from '../styles/tachyons';

interface Props {
  rowContent?: ReactNode;
  /** Drawn on the button that a swipe reveals. Without it there is nothing to reveal. */
  buttonContent?: ReactNode;
  buttonColor?: string;
  buttonOnPress?: () => void;
}

export const LmSwipeableRow = ({
  rowContent,
  buttonContent,
  buttonColor,
  buttonOnPress,
}: Props) => {
  const row = useRef<Swipeable>(null);
  const press = () => {
    row.current?.close();
    buttonOnPress?.();
  };
  const renderButton = () => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={press}
      style={[s.aic, s.jcc, s.ph4, { backgroundColor: buttonColor }]}
    >
      {buttonContent}
    </TouchableOpacity>
  );
  return (
    <Swipeable
      ref={row}
      friction={1.5}
      overshootRight={false}
      renderRightActions={buttonContent ? renderButton : undefined}
    >
      {rowContent}
    </Swipeable>
  );
};
