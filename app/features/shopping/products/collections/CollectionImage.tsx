import { useState } from 'react';
import { View } from 'react-native';

import { CameraIcon } from '#/core/icons/CameraIcon';
import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import { IMAGE_RADIUS } from './collectionLayout';

export const CollectionImage = ({ uri, size }: { uri?: string; size: number }) => {
  const [hasFailed, setHasFailed] = useState(false);
  const square = { width: size, height: size, borderRadius: IMAGE_RADIUS };
  return (
    <View style={[s.bg_white, s.aic, s.jcc, s.of_hidden, square]}>
      {uri && !hasFailed ? (
        <CachedImage
          source={{ uri }}
          resizeMode="cover"
          onError={() => setHasFailed(true)}
          style={[s.w_100, s.h_100]}
          testID="collectionImage"
        />
      ) : (
        <CameraIcon size={20} testID="missingCollectionImage" />
      )}
    </View>
  );
};
