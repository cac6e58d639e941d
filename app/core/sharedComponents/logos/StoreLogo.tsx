import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { LMLoadingImage, type LMLoadingImageProps } from './LMLoadingImage';

export interface StoreLogoProps {
  imageUri?: string;
  storeName?: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether the merchant's name stands in for a logo that can't be loaded. */
  displayError?: boolean;
  errorContainerStyle?: StyleProp<ViewStyle>;
}

interface Props extends StoreLogoProps, Pick<LMLoadingImageProps, 'tintColor' | 'onError'> {
  /** Under the logo. */
  caption?: ReactNode;
}

/** What the logos of merchants have in common. */
export const StoreLogo = ({
  imageUri,
  storeName,
  size = 48,
  tintColor,
  containerStyle,
  displayError = true,
  errorContainerStyle,
  onError,
  caption,
}: Props) => {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) {
    return displayError ? (
      <View style={errorContainerStyle}>
        <LMText numberOfLines={2} style={[s.f4, s.black]}>
          {storeName}
        </LMText>
      </View>
    ) : null;
  }
  const logo = (
    <View style={[{ width: size, height: size }, containerStyle]}>
      <LMLoadingImage
        source={{ uri: imageUri }}
        accessibilityLabel={storeName}
        resizeMode="contain"
        tintColor={tintColor}
        style={[s.w_100, s.h_100]}
        onError={event => {
          setHasFailed(true);
          onError?.(event);
        }}
      />
    </View>
  );
  if (!caption) return logo;
  return (
    <View style={[s.aic, s.mr2]}>
      {logo}
      {caption}
    </View>
  );
};
