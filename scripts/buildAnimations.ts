/**
 * Writes the app's vector animations to app/core/icons/animations.
 *
 *     npx tsx scripts/buildAnimations.ts
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { PNG } from 'pngjs';

import * as cardActivate from './animations/cardActivate';
import { ghostCardHelp, type InlineImage } from './animations/ghostCardHelp';
import { renderPictures } from './drawing/renderPictures';

const TARGET = resolve(__dirname, '../app/core/icons/animations');

async function inlineImages(): Promise<InlineImage[][]> {
  const steps: InlineImage[][] = [[], [], []];
  const files = await renderPictures('./scripts/animations/ghostCardPictures', 1);
  for (const [name, png] of files) {
    const [step, id] = name.split('/');
    const { width: w, height: h } = PNG.sync.read(png);
    const p = `data:image/png;base64,${png.toString('base64')}`;
    steps[Number(step)].push({ id, w, h, u: '', p, e: 1 });
  }
  return steps;
}

async function main() {
  const animations = { ...cardActivate, ...ghostCardHelp(await inlineImages()) };
  mkdirSync(TARGET, { recursive: true });
  for (const [name, animation] of Object.entries(animations)) {
    writeFileSync(join(TARGET, `${name}.json`), `${JSON.stringify(animation)}\n`);
  }
}

void main();
