import { RIGHT_CODE, SEED_PASSWORD } from '../../backend/state/consumers';
import type { Phone } from './phone';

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
  page.getByLabel('register', { exact: true }).filter({ visible: true }).last().click();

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
