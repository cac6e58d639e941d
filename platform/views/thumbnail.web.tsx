import type { ThumbnailProps } from './thumbnail.types';

/** The framework's image loads, measures and draws each picture twice: a fast scroll would stutter. */
export const Thumbnail = ({ uri, size, onError }: ThumbnailProps) => (
  <img
    alt=""
    src={uri}
    draggable={false}
    onError={onError}
    style={{ width: size, height: size, objectFit: 'contain' }}
  />
);
