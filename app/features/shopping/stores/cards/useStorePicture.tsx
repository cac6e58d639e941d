import { useState } from 'react';
import { View } from 'react-native';

import { CameraIcon } from '#/core/icons/CameraIcon';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s } from '#/core/styles/tachyons';
import { metaDataStore } from '../shopLayoutConstants';
import type { FullStoreView } from './types';

const renderShimmer = () => <LMHorizontalLoader width="100%" height="100%" />;

/** The picture that fills a card. One that has failed isn't tried again. */
export const useStorePicture = (
  { store, report, isFeatured }: FullStoreView,
  { hasShimmer = false, showGradient = false } = {},
) => {
  const [imageError, setImageError] = useState(false);
  const uri = isFeatured ? store.featuredImage : store.mainImage;
  const fail = () => {
    setImageError(true);
    report(isFeatured ? metaDataStore.featuredImage : metaDataStore.mainImage);
  };
  // An empty address neither loads nor fails.
  const isMissing = imageError || !uri;
  const renderImage = () =>
    isMissing ? (
      <View style={[s.flx_i, s.aic, s.jcc, s.bg_gray94]} testID="storePictureMissing">
        <CameraIcon size={28} style={s.o_50} />
      </View>
    ) : (
      <LMLoadingImage
        source={{ uri }}
        resizeMode="cover"
        style={[s.w_100, s.h_100]}
        showGradient={showGradient}
        renderLoadingIndicator={hasShimmer ? renderShimmer : undefined}
        onError={fail}
        testID="storePicture"
      />
    );
  return { renderImage, isMissing };
};
