import { randomUUID } from 'node:crypto';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

import { type Phone, takePicture } from './phone';
import { shownRoutes } from './routes';

const FAILURES = join(__dirname, '..', '..', 'dist', 'failures');

/** What the app caught and wrote to its crash log: a screen that failed to draw, a flow that threw. */
export const recordedErrors = async (phone: Phone, since = 0) =>
  (await phone.calls('crashLog'))
    .filter(({ operation, at }) => operation === 'recordError' && at >= since)
    .map(({ details }) => String(details[0]));

export const refusedCalls = ({ requests }: Phone, from = 0) => [
  ...new Set(
    requests
      .slice(from)
      .filter(({ status = 0 }) => status >= 400)
      .map(({ status, method, path }) => `${status} ${method} ${path}`),
  ),
];

const readPage = async (phone: Phone) => {
  const path = join(FAILURES, `${randomUUID().slice(0, 8)}.png`);
  await takePicture(phone.page, path, 'css');
  return [
    `picture: ${path}`,
    `route: ${(await shownRoutes(phone)).join('/')}`,
    ...(await recordedErrors(phone)).map(error => `recorded: ${error}`),
  ];
};

/** Where a phone stood when something failed, a line for each finding. */
export const collectEvidence = async (phone: Phone) => [
  ...(await Promise.race([
    readPage(phone).catch(() => ['the page is gone']),
    sleep(15_000, ["the page doesn't answer"], { ref: false }),
  ])),
  ...phone.crashes.map(crash => `uncaught: ${crash.split('\n').slice(0, 6).join('\n')}`),
  ...refusedCalls(phone).map(call => `refused: ${call}`),
];
