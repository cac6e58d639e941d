import { gzipSync } from 'node:zlib';

import type { World } from '#/e2e/support/world';
import { FIRST_CONTROL } from './marks';
import { hold } from './report';
import { watchDrawing } from './work';

/** In the page: adds up the length of each module that runs, until the first screen is drawn. */
const COUNT_MODULES = `{
  let define;
  let length = 0;
  Object.defineProperty(globalThis, '__d', {
    set: value => { define = value; },
    get: () => (factory, ...rest) => define(function (...args) {
      length += factory.toString().length;
      return factory.apply(this, args);
    }, ...rest),
  });
  globalThis.lengthRun = drawn(${JSON.stringify(FIRST_CONTROL)}).then(() => length);
}`;

/** Kilobytes of script that a first start loads, gzipped, and that it runs before its first screen. */
const measureFirstLoad = async (world: World) => {
  const phone = await world.openPhone({}, { open: false });
  const { page } = phone;
  await watchDrawing(page);
  await page.addInitScript(COUNT_MODULES);
  const scripts: Promise<Buffer>[] = [];
  page.on('response', response => {
    if (response.url().endsWith('.js')) scripts.push(response.body());
  });
  await page.goto(world.address, { waitUntil: 'networkidle' });
  await page.locator(FIRST_CONTROL).waitFor();
  // What the first screen fetches ahead counts too.
  await phone.settle();

  const run = await page.evaluate<number>('lengthRun');
  if (run === 0) throw new Error('No module was seen to run');
  const sizes = (await Promise.all(scripts)).map(body => gzipSync(body, { level: 9 }).length);
  await world.closePhones();
  return { loaded: sizes.reduce((sum, size) => sum + size, 0) / 1024, run: run / 1024 };
};

export const holdFirstLoad = async (world: World) => {
  const { loaded, run } = await measureFirstLoad(world);
  hold('First-load script, gzip', loaded, 650, 'KB');
  hold('Code run before the first screen', run, 2000, 'KB');
};
