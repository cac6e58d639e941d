import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect } from 'react';
import { AppState } from 'react-native';

import { FIT_BY_RESIZE_MODE, type VideoProps } from './video.types';

/** The library's types for the browser, which are checked too, don't agree with each other. */
type Player = ComponentProps<typeof VideoView>['player'];

const PROGRESS_INTERVAL = 0.25;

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
  const player = useVideoPlayer(source.uri, created => {
    created.allowsExternalPlayback = false;
    // On iOS even a muted video would otherwise end the music of other apps.
    created.audioMixingMode = 'auto';
    created.timeUpdateEventInterval = PROGRESS_INTERVAL;
  });

  useEffect(() => {
    Object.assign(player, { muted, loop: repeat });
  }, [player, muted, repeat]);

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  // The library pauses each video with the app, and leaves it so.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active' && !paused && !controls) player.play();
    });
    return () => subscription.remove();
  }, [player, paused, controls]);

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (player.playing) onProgress?.({ currentTime });
  });
  useEventListener(player, 'playToEnd', () => onProgress?.({ currentTime: player.duration }));
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.({ message: error?.message });
  });

  return (
    <VideoView
      // oxlint-disable-next-line typescript/no-unnecessary-type-assertion
      player={player as Player}
      nativeControls={controls}
      contentFit={FIT_BY_RESIZE_MODE[resizeMode]}
      // Android's default surface can't be clipped by round corners.
      surfaceType="textureView"
      style={style}
      testID={testID}
    />
  );
};
