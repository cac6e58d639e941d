import type { StyleProp, ViewStyle } from 'react-native';

export interface PageProps {
  style: StyleProp<ViewStyle>;
}
