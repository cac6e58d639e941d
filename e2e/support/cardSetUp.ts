import type { Phone } from './phone';

const press = ({ page }: Phone, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

/** The page may move as it scrolls to its button. */
export const turnPage = async (phone: Phone, button: string) => {
  const found = phone.page.getByRole('button', { name: button, exact: true });
  await found.click({ trial: true });
  await phone.settle();
  await phone.picture(`tutorial-${button}`);
  // It may have grown meanwhile, and scrolls again.
  await found.click({ trial: true });
  await found.click();
};

export const enterCode = (phone: Phone, code: string) =>
  phone.page.getByRole('textbox', { name: 'Enter verification code' }).fill(code);

export const answerWallet = (phone: Phone, wallet: string, answer: string) =>
  phone.page
    .getByRole('dialog', { name: wallet })
    .getByRole('button', { name: answer, exact: true })
    .click();

/** From the screen with the wallet's button to the answer on the wallet's sheet. */
export const addCard = async (phone: Phone, wallet: string, answer: string) => {
  await phone.page
    .getByRole('textbox', { name: 'Enter verification code' })
    .waitFor({ state: 'detached' });
  await press(phone, `Add to ${wallet}`);
  await enterCode(phone, '123456');
  await answerWallet(phone, wallet, answer);
};
