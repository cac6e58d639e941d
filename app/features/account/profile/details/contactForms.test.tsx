import { fireEvent, screen } from '@testing-library/react-native';

import {
  doVerificationStep,
  START_UPDATE_MOBILE_REQUEST,
  startUpdateConsumerEmail,
} from '#/features/account/consumer/actions';
import { type RunningApp, startApp } from '#/test/startApp';
import { UpdateEmailContainer } from './UpdateEmailContainer';
import { UpdateMobileContainer } from './UpdateMobileContainer';
import { VerificationStepContainer } from './VerificationStepContainer';

const button = () => screen.getByTestId('submitContactDetail');

const typeEmail = async (app: RunningApp, email: string) => {
  fireEvent.changeText(screen.getByTestId('newEmail'), email);
  await app.pass(1000);
};

const submitEmail = async (app: RunningApp, email: string) => {
  await typeEmail(app, email);
  fireEvent.press(button());
  await app.settle();
};

test('an e-mail can be sent a second after its last change, when it is valid and new', async () => {
  const app = await startApp('jordan');
  await app.show(<UpdateEmailContainer />);
  fireEvent.changeText(screen.getByTestId('newEmail'), 'jo@mail.test');
  await app.pass(900);
  expect(button()).toBeDisabled();
  await app.pass(100);
  expect(button()).toBeEnabled();

  await typeEmail(app, 'jordan@mail.test');
  expect(button()).toBeDisabled();
  await typeEmail(app, 'jo@');
  expect(button()).toBeDisabled();
  expect(screen.getByText('Please enter a valid email address')).toBeOnTheScreen();
});

test('the form tells why a change could not start', async () => {
  const app = await startApp('unproven');
  await app.show(<UpdateEmailContainer />);
  await submitEmail(app, 'uma@mail.test');
  expect(screen.getByText(/without a verified mobile number/)).toBeOnTheScreen();
  expect(button()).toBeEnabled();
});

test('the form tells of a refused address, but not of a wrong first code', async () => {
  const app = await startApp('jordan');
  await app.show(<UpdateEmailContainer />);
  await submitEmail(app, 'ontime@mail.test');
  await app.send(doVerificationStep('000000'));
  expect(screen.queryByText(/code is incorrect/)).toBeNull();
  await app.send(doVerificationStep('123456'));
  expect(screen.getByText('This email is already in use.')).toBeOnTheScreen();
});

test.each([
  ['olivia', undefined, '412 345 678', '412345678'],
  ['jordan', undefined, '[415] 555-0132', '4155550132'],
  ['olivia', '0491 570 156', '0491 570 156', '0491570156'],
  ['olivia', '+61 491 570 156', '491 570 156', '491570156'],
  ['camille', '0698765432', '6 98 76 54 32', '698765432'],
  ['camille', '0', '', undefined],
])('%s types %s, sees "%s" and sends %s', async (name, typed, shown, sent) => {
  const app = await startApp(name);
  await app.show(<UpdateMobileContainer />);
  const field = screen.getByTestId('newMobile');
  if (typed) fireEvent.changeText(field, typed);
  expect(field).toHaveProp('value', shown.replaceAll(' ', '\u00a0'));
  fireEvent(field, 'submitEditing');
  await app.settle();
  expect(app.find(START_UPDATE_MOBILE_REQUEST)?.newMobile).toBe(sent);
});

test('a digit that is mended inside the number leaves the others where they are', async () => {
  const app = await startApp('olivia');
  await app.show(<UpdateMobileContainer />);
  const field = screen.getByTestId('newMobile');
  const see = (text: string) => expect(field).toHaveProp('value', text.replaceAll(' ', '\u00a0'));
  for (const text of ['412 34 678', '412 3 678', '412 38 678']) {
    fireEvent.changeText(field, text.replaceAll(' ', '\u00a0'));
    see(text);
  }
  fireEvent(field, 'blur');
  see('412 386 78');
});

test('a wrong code makes room for the next, whose first digit clears the message', async () => {
  const app = await startApp('jordan');
  await app.send(startUpdateConsumerEmail('jo@mail.test'));
  await app.show(<VerificationStepContainer />);
  const type = async (code: string) => {
    fireEvent.changeText(screen.getByLabelText('Code'), code);
    await app.settle();
  };
  await type('000000');
  expect(screen.getByText(/code is incorrect/)).toBeOnTheScreen();
  expect(screen.getByLabelText('Code')).toHaveProp('value', '');
  await type('1');
  expect(screen.queryByText(/code is incorrect/)).toBeNull();

  const release = app.backEnd.hold('POST verify-sms-resend');
  fireEvent.press(screen.getByText('Resend SMS code'));
  fireEvent.press(screen.getByText('Resending SMS code...'));
  release();
  await app.settle();
  expect(app.backEnd.callsOf('POST verify-sms-resend')).toHaveLength(1);
  expect(screen.getByLabelText('Code')).toHaveProp('value', '');

  await type('123456');
  expect(screen.getByText('Verify your new email address')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});
