import { asText } from '#/core/helpers/foreignValues';
import { sendRequest } from '#/core/requests/transport';
import { servedAt } from '#/platform/pages/embeds';

export const TIK_TOK_ORIGIN = 'https://www.tiktok.com';
const TIK_TOK_API_BASE_PATH = `${TIK_TOK_ORIGIN}/oembed?url=`;

const YOUTUBE_ORIGIN = 'https://www.youtube.com';
export const YOUTUBE_WATCH_PATH = `${YOUTUBE_ORIGIN}/watch?v=`;

const YOUTUBE_ADDRESS =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtu\.be\/|youtube\.com\/(?:embed\/|v\/|watch\?v=|watch\?.*&v=))([\w-]{11})\S*$/;

export const getEmbedTikTokURL = (url: string) => {
  const [, , kind, id = ''] = (url.split(TIK_TOK_ORIGIN)[1] ?? '').split('/');
  return kind === 'video' && /^\d{19}$/.test(id) ? `${TIK_TOK_ORIGIN}/embed/v2/${id}` : '';
};

export const extractIdFromUrl = (url: string) => YOUTUBE_ADDRESS.exec(url)?.[1];

export const convertYouTubeURL = (url: string) =>
  extractIdFromUrl(url) ? `${url.replaceAll('watch?v=', 'embed/')}?&modestbranding=1` : url;

/** Asked without the app's headers and token. Nothing after any failure. */
const fetchVideoData = async (address: string) => {
  try {
    const response = await sendRequest(servedAt(address), {});
    if (!response.ok) return undefined;
    const answer = await response.json();
    return {
      author: asText(answer.author_name),
      html: asText(answer.html),
      title: asText(answer.title),
      providerUrl: asText(answer.provider_url),
    };
  } catch {
    return undefined;
  }
};

export type VideoData = Awaited<ReturnType<typeof fetchVideoData>>;

export const fetchTikTokData = (url: string) => fetchVideoData(TIK_TOK_API_BASE_PATH + url);

export const fetchYouTubeData = (id: string) =>
  fetchVideoData(
    `${YOUTUBE_ORIGIN}/oembed?format=json&url=${encodeURIComponent(YOUTUBE_WATCH_PATH + id)}`,
  );
