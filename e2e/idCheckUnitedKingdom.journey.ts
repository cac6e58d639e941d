import { logInToCheck, seeTabs, signUpToCheck, tap, type } from './support/documentChecks';
import { journey } from './support/journey';
import { finishSignUp, searchAddress, streetIn } from './support/signUp';

journey('in a sign-up a scan is left, made, and sent a second time', async world => {
  const phone = await signUpToCheck(world, 'GB', 'Retry');
  await phone.see('We accept these photo IDs');
  await phone.picture('gb2-verify');
  await tap(phone, 'Choose your ID');
  await phone.see('not a copy');
  await phone.picture('gb2-chooser');
  await tap(phone, 'Passport');
  await tap(phone, 'Leave');
  await phone.send('back', undefined);
  await phone.page.getByText('not a copy').waitFor({ state: 'detached' });

  await tap(phone, 'Choose your ID');
  await tap(phone, "Driver's licence");
  await tap(phone, 'Captured');
  await phone.see('Please try again');
  await phone.picture('gb2-retry');
  await tap(phone, 'Retry');
  await phone.see("We've got it!");
  await phone.picture('gb2-waiting');
  await tap(phone, 'Continue');
  await finishSignUp(phone);
});

journey('corrected details pass in place of a scan', async world => {
  const phone = await world.openPhone({ country: 'GB' });
  await logInToCheck(phone, 'check-gb', 'We accept these photo IDs');
  await tap(phone, 'Update details');
  await type(phone, 'surname', 'Redgrave');
  await phone.page.getByTestId('addressRow').click();
  await searchAddress(phone, streetIn('GB'));
  await phone.page.getByTestId('addressSearch').waitFor({ state: 'detached' });
  await phone.picture('gb2-form');
  await tap(phone, 'Continue');
  await phone.see('Congrats!');
  await phone.picture('gb2-success');
  await tap(phone, 'Continue');
  await seeTabs(phone);
});

journey('in the first generation details that fail again lead back to the scan', async world => {
  const phone = await world.openPhone({ country: 'GB', flagSet: 'older', small: true });
  await logInToCheck(phone, 'retry-gb', 'recently introduced identity verification');
  await phone.picture('gb1-verify');
  await tap(phone, 'Update Details');
  await type(phone, 'surname', 'Papers');
  await phone.picture('gb1-profile');
  await tap(phone, 'Continue');
  await phone.see('Resubmit your address');
  await phone.picture('gb1-address');
  await tap(phone, 'Resubmit');
  await phone.page.getByText('Resubmit your address').waitFor({ state: 'detached' });
  await phone.see('by scanning your driving licence');
  await tap(phone, 'Scan ID');
  await phone.picture('gb1-chooser');
  await tap(phone, 'Passport');
  await tap(phone, 'Captured');
  await phone.see('Almost set!');
  await phone.picture('gb1-waiting');
  await tap(phone, 'Continue');
  await seeTabs(phone);
});

journey('a sign-up goes on after the back button', async world => {
  const phone = await signUpToCheck(world, 'GB', 'Papers');
  await tap(phone, 'Update details');
  await phone.see('Resubmit your details');
  await phone.send('back', undefined);
  await finishSignUp(phone);
});
