import { openSettings } from './logIn';
import type { Phone } from './phone';
import { waitForRoute } from './routes';

export const profileRow = ({ page }: Phone, title: string) =>
  page.getByTestId(`profileRow:${title}`).filter({ visible: true });

/** From the tabs, until it is known whether the account may be closed. */
export const openProfileDetails = async (phone: Phone) => {
  await openSettings(phone);
  await phone.page.getByRole('button', { name: 'Profile details' }).click();
  await profileRow(phone, 'Name').waitFor();
  await phone.settle();
};

/** The button waits for the check of what was typed. */
export const submitContactDetail = async (
  phone: Phone,
  field: 'newEmail' | 'newMobile',
  text: string,
) => {
  await phone.page.getByTestId(field).fill(text);
  await phone.page.getByTestId('submitContactDetail').click();
  await waitForRoute(phone, 'updateVerificationStepV2');
};
