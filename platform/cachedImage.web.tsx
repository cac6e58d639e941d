import { Image } from 'react-native';

import type { CachedImageProps } from './cachedImage.types';

/** The browser caches by itself. */
export const CachedImage = (props: CachedImageProps) => <Image {...props} />;
