import { findByEmail } from '#/backend/state/consumers';
import type { PhoneChoice } from '#/platform/device/phoneChoice.web';
import { recordedErrors } from './evidence';
import type { Phone, PhoneOptions } from './phone';
import { markHome, waitForFirstScreen } from './routes';
import type { World } from './world';

/** Who looks at screens, and on which phone. */
export interface Visitor extends Pick<PhoneOptions, 'flags' | 'failing' | 'hasWholeFeed'> {
  /** A seeded consumer, by what stands before `@mail.test`; or `nobody`. */
  consumer: string;
  /** The country is the consumer's, unless it is named. */
  phone?: Partial<PhoneChoice>;
}

/** Opens a phone and brings it to the visitor's first screen, from where routes are opened. */
export const beginVisit = async (world: World, visitor: Visitor) => {
  const { consumer, phone: choice, flags, failing, hasWholeFeed } = visitor;
  const seeded = findByEmail(`${consumer}@mail.test`);
  if (!seeded && consumer !== 'nobody') throw new Error(`No consumer is seeded as ${consumer}`);
  const country = seeded?.countryCode as PhoneChoice['country'] | undefined;

  const phone = await world.openPhone(
    { ...(country && { country }), ...choice },
    { flags, failing, hasWholeFeed, signedInAs: seeded?.email },
  );
  if (phone.crashes.length > 0) throw new Error("The app doesn't start");
  if (!seeded) {
    await waitForFirstScreen(phone);
    await phone.settle();
  }
  await markHome(phone);
  return phone;
};

export const BROKEN_TEXT =
  /.*(\[missing |\bundefined\b|\bNaN\b|\[object \w+\]|Invalid Date|\{\{\w+\}\}).*/g;

/** What is plainly wrong with the screen on show. `since` is when it was opened. */
export const findFaults = async (phone: Phone, since: number) => {
  const text = await phone.page.locator('#root').innerText();
  return [
    ...(await recordedErrors(phone, since)).map(error => `recorded: ${error}`),
    ...(text.match(BROKEN_TEXT) ?? []).map(line => `broken text: ${line}`),
  ];
};
