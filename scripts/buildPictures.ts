/**
 * Renders the app's pictures to PNG files in app/core/images, at three pixel densities.
 *
 *     npx tsx scripts/buildPictures.ts [expression that the picture names match]
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

import { renderPictures } from './drawing/renderPictures';

const IMAGES = resolve(__dirname, '../app/core/images');
const DENSITIES = [1, 2, 3];

async function main() {
  const wanted = new RegExp(process.argv[2] ?? '');
  for (const density of DENSITIES) {
    for (const [name, png] of await renderPictures('./scripts/pictures/pictures', density)) {
      if (!wanted.test(name)) continue;
      const file = join(IMAGES, `${name}${density === 1 ? '' : `@${density}x`}.png`);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, png);
    }
  }
}

void main();
