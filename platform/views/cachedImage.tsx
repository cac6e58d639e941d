import { Image } from 'expo-image';

import type { CachedImageProps } from './cachedImage.types';

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

/** An image that the device keeps, so that it appears at once the next time. */
export const CachedImage = ({ source, resizeMode = 'cover', ...rest }: CachedImageProps) => (
  <Image {...rest} source={source} contentFit={FITS[resizeMode]} />
);
