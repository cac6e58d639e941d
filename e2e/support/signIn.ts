import { build } from 'esbuild';
import { join } from 'node:path';

import { findByEmail } from '#/backend/state/consumers';
import { createDeviceCredential } from '#/backend/state/sessions';
import { asyncValuesToSetBeforeRunningTest } from '#/core/constants/firstLaunchMarks';
import { completePhoneChoice, type PhoneChoice } from '#/platform/device/phoneChoice.web';
import type { Phone } from './phone';

/** The app's own code, so that the keychain is as a log-in leaves it. */
const buildScript = async () => {
  const { outputFiles } = await build({
    stdin: {
      contents: `export { saveLoginCreds } from './app/features/comingIn/auth/credentialStorage'`,
      resolveDir: join(__dirname, '..', '..'),
    },
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'storage',
    resolveExtensions: ['.web.ts', '.ts', '.js'],
    // Only what draws needs it.
    external: ['react-native'],
    banner: { js: 'var require = () => ({});' },
    logLevel: 'error',
  });
  return outputFiles[0].text;
};

let script: ReturnType<typeof buildScript> | undefined;

/** Leaves the phone as after a log-in whose prompts were turned down. The app must be closed. */
export const signIn = async (
  { page }: Phone,
  appAddress: string,
  choice: Partial<PhoneChoice> | undefined,
  email: string,
) => {
  const consumer = findByEmail(email);
  if (!consumer) throw new Error(`No consumer is seeded as ${email}`);
  const { region, country } = completePhoneChoice(choice ?? {});
  const login = [createDeviceCredential(consumer), email, region, country];

  // Nothing is there, so the app doesn't start.
  await page.goto(new URL('/closed', appAddress).href);
  await page.evaluate(marks => {
    for (const [mark, value] of marks) localStorage.setItem(mark, value);
  }, asyncValuesToSetBeforeRunningTest);
  await page.evaluate(`${await (script ??= buildScript())}
    storage.saveLoginCreds(...${JSON.stringify(login)})`);
};
