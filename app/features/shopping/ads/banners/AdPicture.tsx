import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View } from 'react-native';

import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { s } from '#/core/styles/tachyons';

interface Props {
  uri: string;
  width: number;
  height: number;
  style?: StyleProp<ImageStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
}

export const AdPicture = ({ uri, width, height, style, children }: Props) => (
  <View style={[s.of_hidden, s.bg_gray96, { width, height }, style]}>
    {uri ? <LMLoadingImage source={{ uri }} resizeMode="cover" style={{ width, height }} /> : null}
    {children}
  </View>
);
