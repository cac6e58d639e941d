import assert from 'node:assert/strict';

import { journey } from '../support/journey';

journey('a phone with a clock of its own hears what its timers throw', async world => {
  const { page, crashes } = await world.openPhone({}, { hasClock: true, open: false });
  await page.goto(`${world.address}/closed`);
  const crash = page.waitForEvent('pageerror');
  await page.evaluate('setTimeout(() => { throw new Error("in a timer") }, 50)');
  await crash;
  assert.match(crashes.splice(0).join(), /in a timer/);
});
