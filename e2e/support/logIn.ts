import { SEED_PASSWORD } from '#/backend/state/consumers';
import type { Phone } from './phone';

/** From the first screen to the end of the password form. */
export const enterPassword = async ({ page }: Phone, email: string, password = SEED_PASSWORD) => {
  await page.getByTestId('logIn').click();
  await page.getByTestId('loginEmail').fill(email);
  await page.getByTestId('loginPassword').fill(password);
  await page.getByTestId('loginButton').click();
};

/** With these flags, fingerprint and PIN are offered one after the other, and the PIN has a keypad of its own. */
export const SEPARATE_PROMPTS = { 'registration-redesign-v1': false };

/** Wants neither fingerprint nor PIN. */
export const declinePrompts = ({ page }: Phone) => page.getByTestId('skipQuickLogin').click();

/** The test ids of the buttons that lead past what may be asked between the password and the tabs. */
export const PROMPT_CLOSERS = [
  'skipPushPrompt',
  'skipQuickLogin',
  'closeTouchIDButton',
  'closePinCodePromptButton',
  'allowAllButton',
];

/** Presses each of these buttons once, as they come, until the tabs show, or another `goal`. */
export const passPrompts = async (
  { page }: Phone,
  testIDs = PROMPT_CLOSERS,
  goal = page.getByRole('tab'),
) => {
  let closers = testIDs;
  for (;;) {
    const buttons = closers.map(id => page.getByTestId(id).filter({ visible: true }));
    await buttons
      .reduce((either, button) => either.or(button), goal)
      .first()
      .waitFor();
    const counts = await Promise.all(buttons.map(button => button.count()));
    const shown = counts.findIndex(Boolean);
    if (shown < 0) return;
    await buttons[shown].last().click();
    closers = closers.toSpliced(shown, 1);
  }
};

/** Up to the tabs, past whichever prompts this consumer gets. */
export const logIn = async (phone: Phone, email: string) => {
  await enterPassword(phone, email);
  await passPrompts(phone);
};

/** From the tabs. */
export const openSettings = async ({ page }: Phone) => {
  await page.getByRole('tab', { name: 'My Lumora' }).click();
  await page.getByTestId('profileSettings').click();
};

export const openLoginSettings = async (phone: Phone) => {
  await openSettings(phone);
  await phone.page.getByRole('button', { name: 'Login settings' }).click();
};
