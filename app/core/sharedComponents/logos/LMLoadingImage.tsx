import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';
import type { CachedImageProps } from '#/platform/views/cachedImage.types';
import { LinearGradient } from '#/platform/views/gradient';

export interface LMLoadingImageProps extends CachedImageProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Darkens the lower half of the image, in place of the children. */
  showGradient?: boolean;
  renderLoadingIndicator?: () => ReactNode;
  /** Drawn over the image. */
  children?: ReactNode;
}

const overlay: ViewStyle = { zIndex: 100 };

const Shade = () => (
  <LinearGradient
    style={[s.absolute_fill, { opacity: 0.6 }]}
    colors={['transparent', 'black', 'black']}
    locations={[0, 0.5, 1]}
    start={{ x: 0.5, y: 0.5 }}
    end={{ x: 0.5, y: 1 }}
  />
);

/** An image that shows the caller's loading indicator until it is there. */
export const LMLoadingImage = ({
  containerStyle = s.flx_i,
  showGradient = false,
  renderLoadingIndicator,
  children,
  style,
  onLoad,
  ...rest
}: LMLoadingImageProps) => {
  const [isLoaded, setIsLoaded] = useState(false);
  const image = {
    ...rest,
    onLoad: () => {
      setIsLoaded(true);
      onLoad?.();
    },
  };
  const over = showGradient ? isLoaded && <Shade /> : children;
  return (
    <View style={containerStyle}>
      {isLoaded ? null : (
        <View pointerEvents="none" style={[s.absolute_fill, s.aic, s.jcc, overlay]}>
          {renderLoadingIndicator?.()}
        </View>
      )}
      {showGradient || children ? (
        <View style={[s.of_hidden, style]}>
          <CachedImage {...image} style={StyleSheet.absoluteFill} />
          {over}
        </View>
      ) : (
        <CachedImage {...image} style={style} />
      )}
    </View>
  );
};
