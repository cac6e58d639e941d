import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Named for the way that the view moves while it fades in. */
export type Entering = 'fadeInDownwards' | 'fadeInUpwards';

export interface AnimatedViewProps {
  entering?: Entering;
  layout?: 'spring';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
