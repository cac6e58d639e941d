import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '../styles/palette';
import { s } from '../styles/tachyons';
import { LMLoadingImage } from './LMLoadingImage';
import { StoreLogoFallback } from './StoreLogoFallback';

export interface StoreLogoProps {
  imageUri?: string;
  storeName?: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether the merchant's name stands in for a logo that can't be loaded. */
  displayError?: boolean;
  errorContainerStyle?: StyleProp<ViewStyle>;
}

interface Props extends StoreLogoProps {
  tintColor?: string;
  /** Receives the label of the element that is missing. */
  onError?: (label: string) => void;
}

const MERCHANT_LOGO_LABEL = 'Merchant logo';

export const LMStoreLogo = memo(function LMStoreLogo({
  imageUri,
  storeName,
  size = 48,
  tintColor = palette.black,
  containerStyle,
  displayError = true,
  errorContainerStyle,
  onError,
}: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) {
    return (
      <StoreLogoFallback
        storeName={storeName}
        displayError={displayError}
        errorContainerStyle={errorContainerStyle}
      />
    );
  }
  return (
    <View style={[{ width: size, height: size }, containerStyle]}>
      <LMLoadingImage
        source={{ uri: imageUri }}
        accessibilityLabel={storeName}
        resizeMode="contain"
        tintColor={tintColor}
        style={[s.w_100, s.h_100]}
        onError={() => {
          setHasFailed(true);
          onError?.(MERCHANT_LOGO_LABEL);
        }}
      />
    </View>
  );
});
