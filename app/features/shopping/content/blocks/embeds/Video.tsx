/*
 * Plays an uploaded video in a box of fixed proportions and logs its first playback. It starts by
 * itself only if autoPlay is set and its screen has the focus, and it pauses when another screen
 * comes to the front. The player's progress reports, not a tap, are taken as the sign that it
 * plays.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { Video as Player } from '#/platform/views/video';
import type { VideoProps } from '#/platform/views/video.types';
import * as inputs from '../../editor/inputs';
import type { ContentBlockConfig } from '../../types';
import { BuilderVideoType, useVideoPlayedLogger } from './videoPlayed';

interface Props {
  video?: string;
  autoPlay?: boolean;
  controls?: boolean;
  muted?: boolean;
  loop?: boolean;
  fit?: VideoProps['resizeMode'];
  /** Height divided by width. */
  aspectRatio?: number;
}

/**
 * Height for each unit of width: a box 100 wide is 70 high.
 */
const ASPECT_RATIO = 0.7;
const FIT_GUIDE = 'https://docs.expo.dev/versions/latest/sdk/video/#videocontentfit';

export const Video = ({
  video,
  autoPlay,
  controls,
  muted,
  loop,
  fit = 'none',
  aspectRatio,
}: Props) => {
  const log = useVideoPlayedLogger(BuilderVideoType.UPLOAD);
  // A ref, because remembering the play needs no new render. It lasts while the block is mounted,
  // so a looping video is logged once.
  const hasPlayed = useRef(false);
  const isFocused = useIsFocused();
  // Comes after the hooks, whose order must not change between renders.
  if (!video) return null;

  // Progress is reported again and again during playback; only the first report gets through.
  const logOnce = () => {
    // An upload has no title, so its address serves as the name and the URL is left null.
    if (!hasPlayed.current) log({ videoName: video, autoPlay, videoURL: null });
    hasPlayed.current = true;
  };
  // React Native's aspectRatio is width by height, so the block's value is inverted: 0.7 becomes
  // about 1.43. A ratio of 0 falls back to the default, which avoids a division by zero.
  return (
    <View style={[s.w_100, { aspectRatio: 1 / (aspectRatio || ASPECT_RATIO) }]}>
      <Player
        source={{ uri: video }}
        paused={!autoPlay || !isFocused}
        controls={controls}
        muted={muted}
        repeat={loop}
        resizeMode={fit}
        onProgress={logOnce}
        style={s.absolute_fill}
        testID="contentVideo"
      />
    </View>
  );
};

/**
 * Required, so the editor asks for a definite value for each switch.
 */
const playerSwitch = (name: string, defaultValue: boolean, helperText: string) =>
  inputs.switchInput(name, defaultValue, { required: true, helperText });

export const generateConfig = (): ContentBlockConfig => ({
  ...inputs.named('Video block'),
  ...inputs.STYLED_LEAF,
  builtIn: true,
  inputs: [
    inputs.fileInput('video', ['mp4'], {
      defaultValue: inputs.editorAsset('sample-video'),
      helperText: 'The video to be played, limited to 100MB',
    }),
    playerSwitch('autoPlay', true, 'Controls whether the media will autoplay'),
    playerSwitch(
      'controls',
      false,
      'Determines whether to show player controls (play, pause, skip, rewind)',
    ),
    playerSwitch('muted', true, 'Controls whether the audio is muted'),
    playerSwitch('loop', true, 'Determine whether to repeat the video when the end is reached'),
    {
      name: 'fit',
      type: 'text',
      required: true,
      defaultValue: 'none',
      enum: ['none', 'contain', 'cover', 'stretch'],
      helperText: `How to fit the video to it's container, refer here to learn more: ${FIT_GUIDE}`,
    },
    inputs.aspectRatioInput(
      ASPECT_RATIO,
      'Aspect ratio between the width and the height of the video',
    ),
  ],
});
