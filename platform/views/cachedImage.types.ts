import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export interface CachedImageProps {
  source?: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  tintColor?: string;
  onLoad?: () => void;
  onError?: (event: unknown) => void;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}
