import { PNG } from 'pngjs';
import type { ReactNode } from 'react';

import { openDrawing } from './openDrawing';

/** A picture's size in layout units, and what it shows. */
export type Picture = { width: number; height: number; drawing: ReactNode };

const source = (module: string) => `
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { pictures } from ${JSON.stringify(module)};

flushSync(() => createRoot(document.getElementById('root')).render(
  Object.entries(pictures).map(([name, { width, height, drawing }]) => (
    <div key={name} id={name} style={{ width, height, display: 'flex', marginBottom: 8 }}>
      {drawing}
    </div>
  )),
));
`;

/** Renders the `pictures` that a module exports to 8-bit PNGs with an alpha channel, by name. */
export async function renderPictures(
  module: string,
  density: number,
): Promise<Map<string, Buffer>> {
  const { page, close } = await openDrawing(source(module), { width: 1200, scale: density });
  const names = await page.$$eval('#root > div', nodes => nodes.map(node => node.id));
  const files = new Map<string, Buffer>();
  for (const name of names) {
    const shot = await page.locator(`[id="${name}"]`).screenshot({ omitBackground: true });
    files.set(name, PNG.sync.write(PNG.sync.read(shot), { colorType: 6, deflateLevel: 9 }));
  }
  await close();
  return files;
}
