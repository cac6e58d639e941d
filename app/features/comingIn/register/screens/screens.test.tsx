import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, TextInput } from 'react-native';

import { RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import { termsApproved } from '#/features/account/consumer/actions';
import { TermsModal } from '#/features/account/legal/screens/TermsModal';
import { login } from '#/features/comingIn/auth/actions';
import { getAuthErrorMessage } from '#/features/comingIn/auth/selectors';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { SET_FROM_REGISTRATION } from '#/features/inStore/lumoraCard/actions';
import * as pushMessaging from '#/platform/services/pushMessaging.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { startApp } from '#/test/startApp';
import { RegisterContainer } from '../account/RegisterContainer';
import { register, verify, VERIFY_REQUEST } from '../actions';
import { PreApprovedSpendPromptContainer } from '../prompts/PreApprovedSpendPromptContainer';
import { RegisterForPushNotificationsV2 } from '../prompts/RegisterForPushNotificationsV2';
import { RegistrationContainer } from './RegistrationContainer';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);

const VERIFY = 'POST registrations/*/verify';

const type = (testID: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(testID), text);

afterEach(() => jest.restoreAllMocks());

test('the account is sent once, when its e-mail was left and its mobile has been checked', async () => {
  const app = await startApp('jordan', { signedOut: true });
  await app.show(<RegistrationContainer />);
  // An iPhone's number pad has no key that closes it: a tap beside the fields does.
  expect(screen.UNSAFE_getByType(ScrollView).props.keyboardShouldPersistTaps).toBe('handled');
  const button = () => screen.getByTestId('createAccount');
  type('registerEmail', 'stranger@mail.test');
  type('registerPassword', SEED_PASSWORD);
  type('registerMobile', '+655500001');
  await app.pass(500);
  expect(screen.getByText('Please check your mobile number and try again.')).toBeOnTheScreen();
  type('registerMobile', '655500001');
  await app.pass(500);
  expect(button()).toBeDisabled();

  type('registerEmail', 'stranger@mail');
  fireEvent(screen.getByTestId('registerEmail'), 'blur');
  expect(screen.getByText('Please enter a valid email address')).toBeOnTheScreen();
  type('registerEmail', 'stranger@mail.test');
  fireEvent.press(button());
  fireEvent(screen.getByTestId('registerMobile'), 'submitEditing');
  await app.settle();
  expect(app.backEnd.callsOf('POST registrations')).toHaveLength(1);
  expect(screen.getByText('Confirm your mobile')).toBeOnTheScreen();
});

test('an e-mail counts at once that is filled in from another field', async () => {
  const app = await startApp('jordan', { signedOut: true });
  await app.show(<RegistrationContainer />);
  const [email] = screen.UNSAFE_getAllByType(TextInput);
  jest.spyOn(email.instance as TextInput, 'isFocused').mockReturnValueOnce(false);
  type('registerEmail', 'stranger@mail.test');
  type('registerPassword', SEED_PASSWORD);
  type('registerMobile', '655500001');
  await app.pass(500);
  expect(screen.getByTestId('createAccount')).toBeEnabled();
});

test.each([RegistrationContainer, RegisterContainer])(
  "who is refused with the other brand's account is offered a new one of this brand (%p)",
  async Step => {
    const app = await startApp('jordan', { signedOut: true });
    await app.send(login('emma@mail.test', '', SEED_PASSWORD, 'US'));
    expect(getAuthErrorMessage(app.getState())).toMatch(/create a new account/);
    await app.show(<Step />);
    expect(screen.getByText('+1')).toBeOnTheScreen();
  },
);

test('who speaks French in Canada gets a Canadian account from the older form too', async () => {
  const app = await startApp('margot', { signedOut: true, flagSet: 'older' });
  await app.show(<RegisterContainer />);
  type('registerEmail', 'stranger@mail.test');
  type('registerPassword', SEED_PASSWORD);
  type('registerMobile', '655500001');
  fireEvent.press(screen.getByTestId('createAccount'));
  await app.settle();
  const [{ body }] = app.backEnd.callsOf('POST registrations');
  expect(body).toMatchObject({ countryCode: 'CA', preferredLocale: 'fr-CA' });
});

test("the keyboard's key sends the account right behind the last digit", async () => {
  const app = await startApp('jordan', { signedOut: true });
  await app.show(<RegistrationContainer />);
  type('registerEmail', 'stranger@mail.test');
  fireEvent(screen.getByTestId('registerEmail'), 'blur');
  type('registerPassword', SEED_PASSWORD);
  type('registerMobile', '655500001');
  fireEvent(screen.getByTestId('registerMobile'), 'submitEditing');
  await app.settle();
  expect(screen.getByText('Confirm your mobile')).toBeOnTheScreen();
});

test('the code step names the mobile, also where the dialling code replaces its zero', async () => {
  const app = await startApp('camille', { signedOut: true });
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '0698765432', 'FR'));
  await app.show(<RegistrationContainer />);
  expect(screen.getByText(/\+33\s6\s98\s76\s54\s32$/)).toBeOnTheScreen();
});

test("a code with a letter isn't sent", async () => {
  const app = await startApp('jordan', { signedOut: true });
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', 'US'));
  await app.show(<RegistrationContainer />);
  type('smsCode', '12345a');
  expect(screen.getByText('Please enter a valid code')).toBeOnTheScreen();
  expect(app.find(VERIFY_REQUEST)).toBeUndefined();
});

test('a code whose last digit is typed anew while it is on its way spends one try', async () => {
  const app = await startApp('jordan', { signedOut: true });
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', 'US'));
  await app.show(<RegistrationContainer />);
  const release = app.backEnd.hold(VERIFY);
  for (const text of ['000000', '00000', '000000']) type('smsCode', text);
  release();
  await app.settle();
  expect(app.backEnd.callsOf(VERIFY)).toHaveLength(1);
  expect(screen.getByText(/That code is incorrect/)).toBeOnTheScreen();
});

test("the phone's back button does what the arrow does, and nothing while the profile is sent", async () => {
  const app = await startApp('jordan', { signedOut: true });
  const signUp = register('stranger@mail.test', SEED_PASSWORD, '655500001', 'US');
  const pressBack = () => act(() => expect(pressHardwareBack()).toBe(true));
  await app.send(signUp);
  await app.show(<RegistrationContainer />);
  pressBack();
  expect(screen.getByDisplayValue('stranger@mail.test')).toBeOnTheScreen();

  await app.send(signUp);
  await app.send(verify(app.getState().register.registrationId ?? '', RIGHT_CODE));
  pressBack();
  expect(app.navigator.current()).toBe('registerSkipBottomSheet');

  await app.send(termsApproved());
  app.navigator.screens.length = 0;
  pressBack();
  expect(app.navigator.screens).toEqual([]);
});

test('an account form opens without the refusal of the one before', async () => {
  const app = await startApp('jordan', { signedOut: true, flagSet: 'older' });
  await app.send(register('jordan@mail.test', SEED_PASSWORD, '655500001', 'US'));
  expect(app.getState().register.errorKey).toBe('conflict');
  await app.show(<RegisterContainer />);
  expect(screen.queryByText(/already have/)).toBeNull();
});

test('a permission request that fails leaves the prompt, which answers once', async () => {
  const app = await startApp('jordan');
  jest.spyOn(pushMessaging, 'requestPushPermission').mockRejectedValue(new Error('Unavailable'));
  await app.show(<RegisterForPushNotificationsV2 />);
  fireEvent.press(screen.getByText('Enable notifications'));
  await app.settle();
  expect(app.find(POST_AUTH_NEXT)).toBeUndefined();
  fireEvent.press(screen.getByTestId('skipPushPrompt'));
  fireEvent.press(screen.getByTestId('skipPushPrompt'));
  expect(app.actions.filter(action => action.type === POST_AUTH_NEXT)).toHaveLength(1);
});

test.each([
  [false, 'lumoraCardTutorial'],
  [true, 'lumoraCardAddToWallet'],
])(
  "the card's set-up keeps the sign-up waiting (without tutorial: %s)",
  async (skipCardTutorial, route) => {
    const app = await startApp('jordan', {
      flags: {
        'registration-success-screen-card-setup-CTA': { setupCardCTA: true, skipCardTutorial },
      },
    });
    await app.show(<PreApprovedSpendPromptContainer />);
    fireEvent.press(screen.getByText('Set up the Lumora Card'));
    expect(app.navigator.current()).toBe(route);
    expect(app.find(SET_FROM_REGISTRATION)).toBeDefined();
    expect(app.find(POST_AUTH_NEXT)).toBeUndefined();
  },
);

test("the terms of an identity check go on with it once, and aren't those of a sign-up", async () => {
  const app = await startApp('jordan');
  const onContinue = jest.fn();
  await app.show(<TermsModal onContinue={onContinue} />);
  fireEvent.press(screen.getByText('Agree and continue'));
  fireEvent.press(screen.getByText('Agree and continue'));
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect(app.getState().consumer.isPosting).toBe(false);
});
