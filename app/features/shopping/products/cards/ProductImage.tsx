import { useEffect } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { CameraIcon } from '#/core/icons/CameraIcon';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';

interface Props {
  uri?: string;
  hasFailed: boolean;
  onError: () => void;
  onMissing: () => void;
}

const MissingImage = ({ onMissing }: Pick<Props, 'onMissing'>) => {
  const report = useEffectEvent(onMissing);
  useEffect(() => report(), []);
  return (
    <View style={[s.flx_i, s.aic, s.jcc, s.bg_gray94]} testID="missingProductImage">
      <CameraIcon size={32} style={{ opacity: 0.4 }} />
    </View>
  );
};

export const ProductImage = ({ uri, hasFailed, onError, onMissing }: Props) =>
  uri && !hasFailed ? (
    <CachedImage
      source={{ uri }}
      resizeMode="cover"
      onError={onError}
      style={[s.w_100, s.h_100]}
      testID="productImage"
    />
  ) : (
    <MissingImage onMissing={onMissing} />
  );
