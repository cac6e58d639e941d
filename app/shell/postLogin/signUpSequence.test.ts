import AsyncStorage from '@react-native-async-storage/async-storage';

import { findByEmail, RIGHT_CODE, SEED_PASSWORD } from '#/backend/state/consumers';
import type { CountryCode } from '#/core/constants/regions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { action } from '#/core/state/actions';
import {
  createConsumerProfile,
  fetchConsumer,
  termsApproved,
} from '#/features/account/consumer/actions';
import type { ConsumerAddress } from '#/features/account/consumer/types';
import { login } from '#/features/comingIn/auth/actions';
import { finishIdCheckWorkflow } from '#/features/comingIn/idCheck/actions';
import { POST_AUTH_FINISHED, postAuthNext } from '#/features/comingIn/launch/actions';
import { startOnboardingPrivacyRoutine } from '#/features/comingIn/onboarding/actions';
import {
  register,
  registerStep1,
  RESET_STEP,
  subscriptionNew,
  verify,
} from '#/features/comingIn/register/actions';
import { createNewCard, setFromRegistration } from '#/features/inStore/lumoraCard/actions';
import { paymentAddCard } from '#/features/paying/cards/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { EVERY_FAULT } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';

const CREATE = 'POST consumers/profile';
const MARKETING = 'POST consumers/subscriptions/marketing';
const OFFERS = ['registerForPushNotificationsV2', 'quickLoginOptionsPrompt'];
const DOB = '10/12/1985';
const FISCAL_CODE = 'RSSMRA85T10A562S';
const HOME: ConsumerAddress = {
  line1: '18 Maple Street',
  suburb: 'Springfield',
  state: 'OR',
  postcode: '97477',
  countryCode: 'US',
};

const startAtProfile = async (neighbour: string, options?: Parameters<typeof startApp>[1]) => {
  const app = await startApp(neighbour, { ...options, signedOut: true });
  const country = app.consumer.countryCode as CountryCode;
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', country));
  await app.send(verify(app.getState().register.registrationId ?? '', RIGHT_CODE));
  return app;
};

const details = (address: ConsumerAddress | null, surname = 'Rossi', nationalId = '') =>
  registerStep1('Mario', surname, DOB, '', nationalId, false, address);

/** Turns every prompt down. Gives those that came, without the one for the first card. */
const passPrompts = async (app: RunningApp, wait = app.settle) => {
  const shown: string[] = [];
  while (!app.find(POST_AUTH_FINISHED) && shown.length < 10) {
    await wait();
    const screen = app.navigator.current();
    shown.push(screen);
    if (screen === 'creditLoading') await app.pass(2000);
    else if (screen === 'privacyPrompt') await app.send(startOnboardingPrivacyRoutine.success());
    else await app.send(postAuthNext());
  }
  expect(app.navigator.stack()).toEqual(['tabRoot']);
  return shown.filter(screen => !screen.startsWith('registerAddCard'));
};

afterEach(() => jest.restoreAllMocks());

test('an Italian sends the fiscal code, and is asked about privacy first', async () => {
  const app = await startAtProfile('giulia');
  const address = { ...HOME, countryCode: 'IT' } as const;
  await app.send(
    subscriptionNew('Mario', 'Rossi', DOB, '', true, FISCAL_CODE),
    details(address, 'Rossi', FISCAL_CODE),
  );
  expect(app.backEnd.callsOf(CREATE).map(({ body }) => body)).toEqual([
    {
      name: { givenNames: 'Mario', surname: 'Rossi' },
      dob: '1985-12-10',
      creditPolicyAgree: false,
      address,
      preferredLocale: 'it-IT',
      nationality: 'IT',
      fiscalCode: FISCAL_CODE,
      shouldDoDuplicateIdentityCheck: true,
      creditCheckAgree: false,
    },
  ]);
  expect(app.backEnd.callsOf(MARKETING)[0].body).toEqual({
    email: 'SUBSCRIBE',
    pushNotification: 'SUBSCRIBE',
  });
  expect(await passPrompts(app)).toEqual(['privacyPrompt', ...OFFERS, 'preApprovedSpendPrompt']);
});

test.each([
  [true, [...OFFERS, 'creditLoading', 'preApprovedSpendPrompt']],
  [false, [...OFFERS, 'preApprovedSpendPrompt']],
])('with the credit check %s, an American meets %j', async (isOn, prompts) => {
  const app = await startAtProfile('jordan', { flags: { 'credit-check-agreement': isOn } });
  await app.send(details(HOME));
  expect(await passPrompts(app)).toEqual(prompts);
  expect(app.navigator.screens.slice(-2)).toEqual(['appLoad', 'tabRoot']);
});

test('a full phone skips neither the identity check nor the question about privacy', async () => {
  const app = await startAtProfile('emma');
  for (const change of ['setItem', 'removeItem'] as const)
    jest.spyOn(AsyncStorage, change).mockRejectedValue(new Error('full'));
  await app.send(details({ ...HOME, countryCode: 'GB' }));
  expect(app.navigator.current()).toBe('idCheckModal');
  await app.send(finishIdCheckWorkflow());
  expect(app.navigator.current()).toBe('privacyPrompt');
});

test("a sign-up whose card can't be made goes on to the tabs, which tell", async () => {
  const app = await startAtProfile('jordan');
  await app.send(details(HOME));
  while (app.navigator.current() !== 'preApprovedSpendPrompt') {
    await app.send(postAuthNext());
    await app.pass(2000);
  }
  app.backEnd.fail('POST consumers/pos-card', '500');
  await app.send(setFromRegistration());
  NavigationService.navigate('lumoraCardAddToWallet');
  await app.send(createNewCard(true));
  expect(app.find(POST_AUTH_FINISHED)).toBeDefined();
  expect(app.navigator.stack()).toEqual(['tabRoot']);
  expect(app.getState().toast.messages[0]?.content).toMatch('We failed to create the');
});

test("an amount that doesn't load isn't shown, and the sign-up ends", async () => {
  const app = await startAtProfile('margot');
  app.backEnd.fail('GET consumers/limit', '500');
  await app.send(details({ ...HOME, countryCode: 'CA' }));
  expect(await passPrompts(app)).toEqual(OFFERS);
});

test.each(EVERY_FAULT)(
  'with %s at each step a stranger gets through, and no secret is told or stored',
  async fault => {
    const app = await startApp('giulia', { signedOut: true });
    const card = {
      cardNumber: '4111111111111111',
      cardHolderName: 'Mario Rossi',
      cardExpiryMonth: '12',
      cardExpiryYear: '39',
      cardSecurityCode: '737',
    };
    const failOnce = async (route: string, step: Parameters<typeof app.send>[0]) => {
      app.backEnd.fail(route, fault);
      await app.send(step);
      await app.waitOut();
      app.backEnd.mend();
      expect(app.backEnd.callsOf(route)).not.toEqual([]);
    };

    const account = register('stranger@mail.test', SEED_PASSWORD, '655500001', 'IT');
    await failOnce('POST registrations', account);
    await app.send(account);

    const code = verify(app.getState().register.registrationId ?? '', RIGHT_CODE);
    await failOnce('POST registrations/*/verify', code);
    // Without an answer it is sent a second time.
    await app.waitOut();
    // An accepted code is used up, and the account stands.
    const logIn = login('stranger@mail.test', '', SEED_PASSWORD, 'IT');
    await app.send(fault === 'lost after accepted' ? logIn : code);

    const profile = details({ ...HOME, countryCode: 'IT' }, 'Rossi', FISCAL_CODE);
    await failOnce(CREATE, profile);
    expect(app.getState().consumer).toMatchObject({
      isPosting: false,
      errorMessage: expect.any(String),
    });
    await app.send(profile);
    await app.send(startOnboardingPrivacyRoutine.success());

    await failOnce('POST card-vault/tokenise', paymentAddCard(card, 'REGISTRATION'));
    expect(app.navigator.current()).toBe('registerAddCardV2');
    expect(app.getState().cards.isPosting).toBe(false);
    await passPrompts(app);

    const stored = await AsyncStorage.getMany(await AsyncStorage.getAllKeys());
    const told = JSON.stringify([recordedCalls(), stored]);
    for (const secret of [SEED_PASSWORD, `"${RIGHT_CODE}`, FISCAL_CODE, card.cardNumber]) {
      expect(told).not.toContain(secret);
    }
  },
);

test.each([
  'POST consumers/device-credentials',
  MARKETING,
  'GET consumers/identities',
  'GET consumers/limit',
])('the sign-up ends although %s is never answered', async route => {
  const app = await startApp('margot', { signedOut: true });
  app.backEnd.fail(route, 'no answer');
  await app.send(register('stranger@mail.test', SEED_PASSWORD, '655500001', 'CA'));
  await app.send(verify(app.getState().register.registrationId ?? '', RIGHT_CODE));
  await app.waitOut();
  await app.send(
    subscriptionNew('Mario', 'Rossi', DOB, '', true),
    details({ ...HOME, countryCode: 'CA' }),
  );
  await passPrompts(app, app.waitOut);
  expect(app.backEnd.callsOf(route)).not.toEqual([]);
});

test('who goes back from the profile can sign up anew, and the profile is that of the new account', async () => {
  const app = await startAtProfile('margot');
  await app.send(action(RESET_STEP));
  await app.send(register('other@mail.test', SEED_PASSWORD, '655500002', 'CA'));
  await app.send(verify(app.getState().register.registrationId ?? '', RIGHT_CODE));
  await app.send(details({ ...HOME, countryCode: 'CA' }));
  await passPrompts(app);
  expect(findByEmail('stranger@mail.test')?.profileConfirmed).toBe(false);
  // The next token comes from the stored credential.
  jest.setSystemTime(Date.now() + 31 * 60_000);
  await app.send(fetchConsumer());
  expect(app.getState().consumer).toMatchObject({ email: 'other@mail.test', isFetching: false });
});

test.each([
  ['Duplicate', HOME, 'duplicate_identity'],
  ['Invalid', HOME, 'invalid_registration'],
  ['Rossi', { ...HOME, suburb: '' }, 'address_suburb_required'],
])('a refused profile (%s) comes back to its form', async (surname, address, errorKey) => {
  const app = await startAtProfile('jordan');
  await app.send(details(address, surname));
  expect(app.getState().consumer).toMatchObject({ isPosting: false, errorKey });
  expect(app.navigator.current()).toBe('registrationContainer');
});

test.each([
  ['a territory', details({ ...HOME, postcode: '00901' })],
  ['a name with a digit', details(HOME, 'R0ssi')],
])('%s is stopped on the phone', async (_name, request) => {
  const app = await startAtProfile('jordan');
  await app.send(request);
  expect(app.backEnd.callsOf(CREATE)).toEqual([]);
  expect(app.getState().consumer.isPosting).toBe(false);
});

describe('the first generation', () => {
  test('sends no opt-in beside details that are refused', async () => {
    const app = await startAtProfile('jordan', { flagSet: 'older' });
    await app.send(subscriptionNew('', 'Rossi', DOB, '', true));
    expect(app.backEnd.callsOf(MARKETING)).toEqual([]);
  });

  test('asks for the address, then for the terms, and has a refused address corrected by hand', async () => {
    const app = await startAtProfile('jordan', { flagSet: 'older' });
    await app.send(details(null));
    expect(app.navigator.current()).toBe('registerAddressSearch');

    const address = { ...HOME, postcode: '00000' };
    await app.send(createConsumerProfile(address));
    expect(app.navigator.current()).toBe('termsModal');
    expect(app.backEnd.callsOf(CREATE)).toEqual([]);
    await app.send(termsApproved());
    expect(app.navigator.stack().slice(-2)).toEqual([
      'registerAddressSearch',
      'registerAddressManual',
    ]);
    expect(app.navigator.params()).toEqual({ address });

    await app.send(createConsumerProfile(HOME));
    await app.send(termsApproved());
    expect(await passPrompts(app)).toEqual([
      'registerForPushNotifications',
      'biometricsRegistrationPrompt',
      'pinCodePrompt',
    ]);
  });
});
