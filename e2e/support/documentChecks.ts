import { enterPassword, passPrompts } from './logIn';
import type { Phone } from './phone';
import { completeProfile, createAccount } from './signUp';
import type { World } from './world';

/** Screens below keep their buttons. */
export const tap = ({ page }: Phone, name: string | RegExp) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).last().click();

export const type = ({ page }: Phone, label: string, text: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true }).last().fill(text);

export const pressClose = ({ page }: Phone) =>
  page.getByLabel('Close', { exact: true }).filter({ visible: true }).last().click();

/** The next call to this path is lost on the way. */
export const loseNextCall = ({ page }: Phone, path: string) =>
  page.route(`**/${path}`, route => route.abort(), { times: 1 });

export const seeTabs = ({ page }: Phone) => page.getByRole('tab').first().click({ trial: true });

/** For a seeded consumer whose check opens over the tabs. */
export const logInToCheck = async (phone: Phone, name: string, firstWords: string) => {
  await enterPassword(phone, `${name}@mail.test`);
  await passPrompts(phone, undefined, phone.page.getByText(firstWords));
};

/** On a new phone. The surname decides how the check goes. */
export const signUpToCheck = async (
  world: World,
  country: 'NZ' | 'GB',
  surname: string,
  system: 'android' | 'ios' = 'android',
) => {
  const phone = await world.openPhone({ country, system });
  await createAccount(phone);
  await completeProfile(phone, country, { surname });
  return phone;
};
