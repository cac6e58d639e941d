import type { Phone } from './phone';

/** What the local vault does with a card follows from its last digits. */
export const TEST_CARDS = {
  plain: '4111111111111111',
  refused: '4000000000000002',
  scanned: '4000000000000010',
  challenged: '4000000000000028',
  unsupportedIssuer: '4000000000000036',
  challengedAndScanned: '4000000000000044',
};

export const typeCard = async ({ page }: Phone, cardNumber: string) => {
  const fields = {
    cardNumber,
    cardHolderName: 'Sam Sample',
    cardValidDate: '12/39',
    cardSecurityCode: '737',
  };
  for (const [testID, text] of Object.entries(fields)) {
    await page.getByTestId(testID).filter({ visible: true }).fill(text);
  }
};

export const submitCard = async (phone: Phone, cardNumber: string) => {
  await typeCard(phone, cardNumber);
  await phone.page.getByTestId('submitCardBtn').click();
};

export const bankPage = ({ page }: Phone) => page.frameLocator('iframe[src*="/card-bank/"]');

export const answerChallenge = (phone: Phone, answer: 'Yes, it is me' | 'No, stop this') =>
  bankPage(phone).getByRole('link', { name: answer }).click();

/** Holds a card up to the scanner once it is open. */
export const holdUpCard = ({ page }: Phone, lastFour: '0010' | '0044' | '4242') =>
  page.getByRole('alertdialog').getByRole('button', { name: lastFour }).click();
