import { CachedImage } from './cachedImage';
import type { ThumbnailProps } from './thumbnail.types';

/** A small remote picture that only adorns a row, cheap enough for long lists. */
export const Thumbnail = ({ uri, size, onError }: ThumbnailProps) => (
  <CachedImage
    source={{ uri }}
    resizeMode="contain"
    onError={onError}
    style={{ width: size, height: size }}
  />
);
