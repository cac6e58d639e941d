/**
 * Films the beach that the local back-end serves as its video, with the encoders of the checks' browser.
 *
 *     npm run build:video
 */
import { writeFileSync } from 'node:fs';

import { VIDEO_FILE } from '#/backend/ads/video';
import { openDrawing } from './drawing/openDrawing';

async function main() {
  const { page, close } = await openDrawing("import './scripts/drawing/film';");
  writeFileSync(VIDEO_FILE, Buffer.from(await page.evaluate<number[]>('film()')));
  await close();
}

void main();
