/**
 * Renders the app's pictures to PNG files in app/images, at three pixel densities.
 *
 *     npx tsx scripts/buildPictures.ts [expression that the picture names match]
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

import { PNG } from 'pngjs';

import { openDrawing } from './drawing/openDrawing';

const IMAGES = resolve(__dirname, '../app/images');
const DENSITIES = [1, 2, 3];

const source = `
import { createRoot } from 'react-dom/client';
import { pictures } from './scripts/pictures/pictures';

createRoot(document.getElementById('root')).render(
  Object.entries(pictures).map(([name, { width, height, drawing }]) => (
    <div key={name} id={name} style={{ width, height, display: 'flex', marginBottom: 8 }}>
      {drawing}
    </div>
  )),
);
`;

async function main() {
  const wanted = new RegExp(process.argv[2] ?? '');
  for (const density of DENSITIES) {
    const { page, close } = await openDrawing(source, { width: 900, scale: density });
    const names = await page.$$eval('#root > div', nodes => nodes.map(node => node.id));
    for (const name of names.filter(each => wanted.test(each))) {
      const box = page.locator(`[id="${name}"]`);
      const shot = PNG.sync.read(await box.screenshot({ omitBackground: true }));
      const file = join(IMAGES, `${name}${density === 1 ? '' : `@${density}x`}.png`);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, PNG.sync.write(shot, { colorType: 6, deflateLevel: 9 }));
    }
    await close();
  }
}

void main();
