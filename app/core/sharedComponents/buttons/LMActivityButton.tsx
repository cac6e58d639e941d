import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { RefreshIcon } from '#/core/icons/RefreshIcon';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { LMButton } from './LMButton';
import { useRotateAnimation } from './useRotateAnimation';

interface Props {
  children?: ReactNode;
  isLoading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** A button whose icon turns while it is busy. No screen has one yet. */
export const LMActivityButton = ({ children, isLoading = false, ...rest }: Props) => {
  const turning = useRotateAnimation(isLoading);
  return (
    <LMButton {...rest} disabled={isLoading}>
      {typeof children === 'string' ? <LMText>{children}</LMText> : children}
      <Animated.View style={[s.ml2, turning]}>
        <RefreshIcon />
      </Animated.View>
    </LMButton>
  );
};
