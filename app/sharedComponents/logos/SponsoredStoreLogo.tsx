import { memo, useState } from 'react';
import { View } from 'react-native';

import { t } from '../../i18n/I18n';
import { s } from '../styles/tachyons';
import { LMText } from '../text/LMText';
import { LMLoadingImage } from './LMLoadingImage';
import type { StoreLogoProps } from './LMStoreLogo';
import { StoreLogoFallback } from './StoreLogoFallback';

interface Props extends StoreLogoProps {
  onError?: (event: unknown) => void;
}

export const SponsoredStoreLogo = memo(function SponsoredStoreLogo({
  imageUri,
  storeName,
  size = 48,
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
    <View style={[s.aic, s.mr2]}>
      <View style={[{ width: size, height: size }, containerStyle]}>
        <LMLoadingImage
          source={{ uri: imageUri }}
          accessibilityLabel={storeName}
          resizeMode="contain"
          style={[s.w_100, s.h_100]}
          onError={event => {
            setHasFailed(true);
            onError?.(event);
          }}
        />
      </View>
      <LMText style={[s.f8, s.gray40]}>{` ${t('search.sponsored')}`}</LMText>
    </View>
  );
});
