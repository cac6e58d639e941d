import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { FIT_BY_RESIZE_MODE, type VideoProps } from './video.types';

// A browser refuses to play when a pause overtakes it, or with sound before the first tap.
const play = (video: HTMLVideoElement | null) => void video?.play().catch(() => {});

export const Video = ({
  source,
  paused = false,
  muted = false,
  repeat = false,
  controls = false,
  resizeMode = 'contain',
  onLoad,
  onProgress,
  onError,
  style,
  testID,
}: VideoProps) => {
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (paused) element.current?.pause();
    else play(element.current);
  }, [paused, source.uri]);

  return (
    <View style={[{ overflow: 'hidden' }, style]} testID={testID}>
      <video
        ref={element}
        src={source.uri}
        muted={muted}
        controls={controls}
        playsInline
        disableRemotePlayback
        onLoadedMetadata={({ currentTarget: { duration } }) => onLoad?.({ duration })}
        onTimeUpdate={({ currentTarget: { currentTime } }) => onProgress?.({ currentTime })}
        // With `loop` a browser never reports the end.
        onEnded={({ currentTarget }) => repeat && !paused && play(currentTarget)}
        onError={({ currentTarget }) => onError?.({ message: currentTarget.error?.message })}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: FIT_BY_RESIZE_MODE[resizeMode],
        }}
      />
    </View>
  );
};
