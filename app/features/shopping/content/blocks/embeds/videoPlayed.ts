import { use } from 'react';

import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { ContentHost } from '../../ContentHost';

export enum BuilderVideoType {
  UPLOAD = 'upload',
  YOUTUBE = 'youtube',
  TIKTOK = 'tiktok',
}

export const useVideoPlayedLogger = (videoType: BuilderVideoType) => {
  const { title, pageSlug } = use(ContentHost);
  const orNone = (text?: string) =>
    videoType === BuilderVideoType.UPLOAD ? (text ?? 'N/A') : text || 'N/A';
  return (video: EventProperties) =>
    amplitudeClient.logEventWithProps('Builder - Editorial - Video Played', {
      pageTitle: orNone(title),
      pageSlug: orNone(pageSlug),
      videoType,
      ...video,
    });
};
