import { type CSSProperties, useState } from 'react';
import { Image, type ImageURISource, StyleSheet, View } from 'react-native';

import type { CachedImageProps } from './cachedImage.types';

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

const FILTERS_BY_TINT: Partial<Record<string, string>> = { '#FFFFFF': 'brightness(0) invert(1)' };

const filling: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  inset: 0,
  pointerEvents: 'none',
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });

/**
 * The browser caches by itself. The framework's `Image` paints each picture twice, watches its size and is drawn
 * three times while it loads, which a feed can't afford: it is left the bundled pictures and the other tints.
 */
export const CachedImage = (props: CachedImageProps) => {
  const { source, resizeMode = 'cover', tintColor, onLoad, onError, style, ...frame } = props;
  const [failedUri, setFailedUri] = useState<string>();
  const { uri, width, height }: ImageURISource = Object(source);
  const filter = tintColor && FILTERS_BY_TINT[tintColor];
  if (!uri || width || height || (tintColor && !filter)) return <Image {...props} />;

  return (
    <View {...frame} style={[styles.frame, style]}>
      {uri === failedUri ? null : (
        <img
          key={uri}
          src={uri}
          alt={frame.accessibilityLabel ?? ''}
          draggable={false}
          onLoad={() => onLoad?.()}
          onError={event => {
            setFailedUri(uri);
            onError?.(event);
          }}
          style={{ ...filling, objectFit: FITS[resizeMode], filter }}
        />
      )}
    </View>
  );
};
