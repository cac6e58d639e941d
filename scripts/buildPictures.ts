/**
 * Renders the app's pictures to PNG files under app/, at three pixel densities.
 *
 *     npm run build:pictures -- [expression that the picture names match]
 *
 * Edges come out a little differently each time: name the pictures that you changed, and keep only those.
 */
import { writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { renderPictures } from './drawing/renderPictures';

const APP = resolve(__dirname, '../app');
const DENSITIES = [1, 2, 3];

async function main() {
  const wanted = new RegExp(process.argv[2] ?? '');
  const written = new Set<string>();
  for (const density of DENSITIES) {
    for (const [name, png] of await renderPictures('./scripts/pictures/pictures', density)) {
      if (!wanted.test(name)) continue;
      writeFileSync(join(APP, `${name}${density === 1 ? '' : `@${density}x`}.png`), png);
      written.add(name);
    }
  }
  if (written.size === 0) throw new Error(`No picture's name matches ${wanted}`);
  console.log(`Pictures written: ${[...written].join(', ')}`);
}

void main();
