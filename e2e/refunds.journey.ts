import { journey } from './support/journey';
import { logIn } from './support/logIn';
import type { Phone } from './support/phone';

const REFUND_PENDING = { data: { type: 'REFUND_PENDING' } };

const press = (phone: Phone, name: string | RegExp) =>
  phone.page.getByRole('button', { name }).last().click();

const pick = async (phone: Phone, label: string) => {
  await phone.page.getByTestId('refundsPicker').last().click();
  await phone.page.getByRole('radio', { name: label }).click();
};

journey('a refund is chosen among several and matched to one of its orders', async world => {
  const phone = await world.openPhone();
  await logIn(phone, 'refund@mail.test');
  await phone.settle();
  await phone.send('openedPush', REFUND_PENDING);
  await pick(phone, 'NORTHSIDE GROCER 014 $18.40');
  await phone.see('Refund #: 70411');
  await press(phone, 'Continue');

  await phone.see('Confirm your refund details');
  await pick(phone, 'Northside Grocer - $112.36');
  await phone.see('Purchase amount: $112.36');
  await press(phone, 'Submit');
  await phone.see('Thanks for finalizing the refund for your NORTHSIDE GROCER 014 order.');

  await press(phone, /back/i);
  await phone.page.getByRole('tab', { selected: true }).waitFor();
});

journey('the only refund is matched without being chosen, in French', async world => {
  const phone = await world.openPhone({ country: 'FR' });
  await logIn(phone, 'remboursement@mail.test');
  await phone.settle();
  await phone.send('openedPush', REFUND_PENDING);
  await phone.see(/18,40\s€/);
  await pick(phone, 'Northside Grocer - 72,45');
  await phone.see(/72,45\s€/);
  await phone.page.getByTestId('submitRefund').click();
  await phone.page.getByTestId('orphanedRefundsHelp').waitFor();
});
