import { join } from 'node:path';

/** Made by `npm run build:video`. */
export const VIDEO_FILE = join(__dirname, 'spotlight.webm');

export const videoUrlOf = (host: string) => `${host}/ad-service/videos/spotlight.webm`;

/** Its first frame. */
export const posterOf = (host: string) => `${host}/ad-service/videos/spotlight.svg`;
