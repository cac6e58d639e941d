import type { Phone } from './phone';
import { openRoute } from './routes';

export const press = (phone: Phone, name: string | RegExp) =>
  phone.page.getByRole('button', { name, exact: true }).last().click();

export const openOrder = async (phone: Phone, orderId: number) => {
  await openRoute(phone, 'orderMain', { orderId });
  await phone.page.getByTestId('orderAmountOwed').waitFor();
  await phone.settle();
};

export const chooseFromMenu = async (
  phone: Phone,
  orderId: number,
  option: 'goodsNotReceived' | 'returningAnOrder',
) => {
  await openOrder(phone, orderId);
  await phone.page.getByTestId('orderOptionsButtonNew').click();
  await phone.page.getByTestId(new RegExp(`orderOptionsButton-.*${option}`)).click();
};

export const openDispute = async (phone: Phone) => {
  await phone.page.getByTestId('disputeBanner').getByRole('link').click();
  await phone.page.getByTestId('disputeComment').first().waitFor();
};

/** A picture that a browser can draw, filled up to the size. */
export const aPhoto = (name: string, bytes: number, colour = '#2b62c9') => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 4"><path d="M0 0h4v4H0z" fill="${colour}"/><path d="M1 .6h2v2.8H1z" fill="#fff"/></svg>`;
  return { name, mimeType: 'image/svg+xml', buffer: Buffer.from(drawing.padEnd(bytes)) };
};

export const choosePhotos = async (
  phone: Phone,
  photos: ReturnType<typeof aPhoto>[],
  button = 'Choose photo',
) => {
  const chooser = phone.page.waitForEvent('filechooser');
  await press(phone, button);
  await (await chooser).setFiles(photos);
};

/** Answers a question of the return's form. */
export const pick = async (phone: Phone, question: RegExp, position: number) => {
  await press(phone, question);
  const item = phone.page.getByTestId(`Picker_item_${position}`);
  await item.click();
  await item.waitFor({ state: 'detached' });
};
