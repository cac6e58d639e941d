/*
 * Plays a YouTube video across the window's width and logs each start. The id taken from the
 * address decides whether there is a player at all. Title and author are fetched only once a tap
 * counts as play, and the event waits for them.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { aspectRatioInput, named, STYLED_LEAF, textInput } from '../../editor/inputs';
import type { ContentBlockConfig } from '../../types';
import { HostedPlayer } from './HostedPlayer';
import { BuilderVideoType, useVideoPlayedLogger } from './videoPlayed';
import {
  convertYouTubeURL,
  extractIdFromUrl,
  fetchYouTubeData,
  YOUTUBE_WATCH_PATH,
} from './videoServices';

interface Props {
  url?: string;
  /** Width divided by height, unlike that of the other blocks. */
  aspectRatio?: number;
}

/**
 * Also used when the ratio is missing or 0.
 */
const WIDE = 16 / 9;

export const YoutubeVideoPlayerBuilder = ({ url = '', aspectRatio }: Props) => {
  // A window 360 wide gives a height of 202.5 at 16 to 9.
  const height = useWindowDimensions().width / (aspectRatio || WIDE);
  const [isPlayed, setIsPlayed] = useState(false);
  const log = useEffectEvent(useVideoPlayedLogger(BuilderVideoType.YOUTUBE));
  const id = extractIdFromUrl(url);

  useEffect(() => {
    // Every second tap is a pause and looks nothing up.
    if (!isPlayed || !id) return;
    // Without data there is no event, so a failed look-up means that the play isn't logged, unlike
    // in the TikTok block.
    void fetchYouTubeData(id).then(
      data =>
        data &&
        log({ videoName: data.title, videoAuthor: data.author, autoplay: false, videoURL: url }),
    );
  }, [isPlayed, id, url]);

  if (!id) return null;
  const address = convertYouTubeURL(url);
  return <HostedPlayer address={address} height={height} onTap={() => setIsPlayed(!isPlayed)} />;
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Youtube video block'),
  ...STYLED_LEAF,
  builtIn: true,
  hideFromInsertMenu: true,
  inputs: [
    textInput('url', {
      required: true,
      defaultValue: `${YOUTUBE_WATCH_PATH}sampleVideo`,
      helperText: 'Youtube url of the video that is being played',
    }),
    aspectRatioInput(WIDE, 'aspect ratio of the video'),
  ],
});
