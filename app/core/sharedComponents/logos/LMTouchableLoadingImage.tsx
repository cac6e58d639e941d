import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMLoadingImage, type LMLoadingImageProps } from './LMLoadingImage';

interface Props {
  /** Address of the image. */
  image: string;
  /** Height divided by width. */
  aspectRatio: number;
  resizeMode?: LMLoadingImageProps['resizeMode'];
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
  /** Whether the image can be pressed. */
  isLinkUrl?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export const LMTouchableLoadingImage = ({
  image,
  aspectRatio,
  resizeMode,
  imageStyle,
  children,
  isLinkUrl,
  onPress,
  accessibilityLabel,
  style,
}: Props) => {
  const drawn = (
    <LMLoadingImage
      source={{ uri: image }}
      resizeMode={resizeMode}
      style={[s.w_100, imageStyle, { aspectRatio: 1 / aspectRatio }]}
    >
      {children}
    </LMLoadingImage>
  );
  if (!isLinkUrl) return drawn;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={style}
    >
      {drawn}
    </TouchableOpacity>
  );
};
