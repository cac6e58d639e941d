import { STREETS } from '#/backend/state/account/streets';
import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import { passPrompts, PROMPT_CLOSERS } from './logIn';
import type { Phone } from './phone';
import { watchSecret } from './secrets';

export interface Account {
  email: string;
  mobile: string;
  password: string;
}

let accounts = 0;

/** Details that nobody has yet, good in every country. */
export const newAccount = (): Account => {
  accounts += 1;
  return {
    email: `stranger${accounts}@mail.test`,
    mobile: String(655_500_000 + accounts),
    password: SEED_PASSWORD,
  };
};

/** Screens below keep their fields. */
const onTop = ({ page }: Phone, testID: string) =>
  page.getByTestId(testID).filter({ visible: true }).last();

/** From the carousel or the launch screen. */
export const openSignUp = ({ page }: Phone) =>
  page.getByTestId('register').filter({ visible: true }).last().click();

/** In either generation, for the country that the form starts with. */
export const enterAccount = async (phone: Phone, { email, mobile, password }: Account) => {
  await onTop(phone, 'registerEmail').fill(email);
  await onTop(phone, 'registerPassword').fill(password);
  await onTop(phone, 'registerMobile').fill(mobile);
  await onTop(phone, 'createAccount').click();
};

export const seeSmsStep = (phone: Phone) => onTop(phone, 'resendSms').waitFor();

export const enterSmsCode = async (phone: Phone, code = RIGHT_CODE) => {
  await seeSmsStep(phone);
  await phone.page.getByTestId('smsCode').fill(code);
};

/** From the first screen until the account stands and its profile is asked for. */
export const createAccount = async (phone: Phone, account = newAccount()) => {
  await openSignUp(phone);
  await enterAccount(phone, account);
  await enterSmsCode(phone);
  await phone.page.getByTestId('smsCode').waitFor({ state: 'detached' });
  return account;
};

interface Person {
  givenNames?: string;
  /** The local back-end's identity check goes by it. */
  surname?: string;
  /** Day first. */
  dob?: string;
  /** For Italy and Spain. */
  nationalId?: string;
}

export const NATIONAL_IDS: Partial<Record<string, string>> = {
  IT: 'RNLGLI90D52H501X',
  ES: '12345678Z',
};

const SECRETS = [
  SEED_PASSWORD,
  `(?<![\\w.-])${RIGHT_CODE}(?![\\w.-])`,
  ...Object.values(NATIONAL_IDS),
  '4000( ?0000){2}',
  '4111( ?1111){2}',
  '["=]737(?![\\w.-])',
];

/** Counts the requests that carry a password, a right code, a national id or a card. */
export const watchSignUpSecrets = (phone: Phone) =>
  watchSecret(
    phone,
    new RegExp(SECRETS.join('|'), 'i'),
    /\/(registrations|registrations\/.+\/verify|consumers\/profile|card-vault\/tokenise)$/,
  );

/** In either generation. The date is the one that the Italian id holds. */
export const enterDetails = async (
  phone: Phone,
  { givenNames = 'Sam', surname = 'Sample', dob = '12/04/1990', nationalId }: Person = {},
) => {
  await onTop(phone, 'givenNames').fill(givenNames);
  await onTop(phone, 'surname').fill(surname);
  const [day, month, year] = dob.split('/');
  const fields = phone.page.locator('div[data-testid=dob]:visible').last().locator('input');
  const firstName = await fields.first().getAttribute('aria-label');
  const pieces = firstName?.match(/month|mois/) ? [month, day, year] : [day, month, year];
  for (const [place, piece] of pieces.entries()) await fields.nth(place).fill(piece);
  if (nationalId) await onTop(phone, 'nationalId').fill(nationalId);
};

/** Picks the first place that a search on show finds. */
export const searchAddress = async (phone: Phone, text: string) => {
  await onTop(phone, 'addressSearch').fill(text);
  await onTop(phone, 'address:0').click();
};

/** A street that the local maps service knows. */
export const streetIn = (country: string) => `18 ${STREETS[country]?.streets[0].name}`;

/** The redesigned profile step, up to its request. */
export const completeProfile = async (phone: Phone, country: string, person?: Person) => {
  await enterDetails(phone, { nationalId: NATIONAL_IDS[country], ...person });
  await onTop(phone, 'addressRow').click();
  await searchAddress(phone, streetIn(country));
  await phone.page.getByTestId('addressSearch').waitFor({ state: 'detached' });
  await onTop(phone, 'submitProfile').click();
};

/** The first generation's names, address and terms, up to the request. */
export const completeOlderProfile = async (phone: Phone, country: string, person?: Person) => {
  await enterDetails(phone, { nationalId: NATIONAL_IDS[country], ...person });
  await onTop(phone, 'submitProfile').click();
  await searchAddress(phone, streetIn(country));
  await onTop(phone, 'confirmAddress').click();
  await onTop(phone, 'agreeToTerms').click();
};

/** After the identity check, if any: on to the tabs, without a card and past every prompt. */
export const finishSignUp = (phone: Phone) =>
  passPrompts(phone, [...PROMPT_CLOSERS, 'skipFirstCard', 'startShopping']);
