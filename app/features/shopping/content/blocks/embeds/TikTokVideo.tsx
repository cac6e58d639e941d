/*
 * Plays a TikTok video in the hosted player and logs when it is played. The title and author are
 * looked up as soon as the address is known, so they are usually at hand by the first tap. Each
 * tap flips between play and pause, as the player itself reports nothing.
 */
import { useEffect, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { named, STYLED_LEAF, textInput } from '../../editor/inputs';
import type { ContentBlockConfig } from '../../types';
import { HostedPlayer } from './HostedPlayer';
import { BuilderVideoType, useVideoPlayedLogger } from './videoPlayed';
import {
  fetchTikTokData,
  getEmbedTikTokURL,
  TIK_TOK_ORIGIN,
  type VideoData,
} from './videoServices';

const HEIGHT = 570;

export const TikTokVideo = ({ url = '' }: { url?: string }) => {
  const [data, setData] = useState<VideoData>();
  const [isPlayed, setIsPlayed] = useState(false);
  const log = useEffectEvent(useVideoPlayedLogger(BuilderVideoType.TIKTOK));

  useEffect(() => {
    void fetchTikTokData(url).then(setData);
  }, [url]);

  // Only the change to playing logs: of three taps the first and third count. A failed look-up
  // doesn't hold the event back.
  useEffect(() => {
    if (!isPlayed) return;
    log({ videoName: data?.title, videoAuthor: data?.author, autoplay: false, videoURL: url });
  }, [isPlayed, data, url]);

  // Empty when the address isn't that of a clip; then no player is drawn.
  const address = getEmbedTikTokURL(url);
  if (!address) return null;
  return <HostedPlayer address={address} height={HEIGHT} onTap={() => setIsPlayed(!isPlayed)} />;
};

export const generateConfig = (): ContentBlockConfig => ({
  ...named('TikTok video block'),
  ...STYLED_LEAF,
  builtIn: true,
  hideFromInsertMenu: true,
  inputs: [
    textInput('url', {
      required: true,
      defaultValue: `${TIK_TOK_ORIGIN}/@sample/video/1000000000000000001`,
      helperText: 'Tiktok url of the video that is being played',
    }),
  ],
});
