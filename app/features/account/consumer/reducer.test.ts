import { clearError } from '#/core/errors/actions';
import { setLocale } from '#/core/i18n/locale';
import type { AppAction } from '#/core/state/actions';
import * as actions from './actions';
import { consumer, initialState } from './reducer';
import type { ConsumerState } from './types';

jest.mock('#/core/helpers/platform', () => ({ isIOS: false, isAndroid: true, isWeb: false }));

/** Answers hold only the fields that a test looks at. */
const run = (sent: object[], start: Partial<ConsumerState> = {}) =>
  (sent as AppAction[]).reduce<ConsumerState>(consumer, { ...initialState, ...start });

const fetched = (record: object) => ({ type: actions.FETCH_CONSUMER_SUCCESS, data: record });

const failure = (type: string, errorCode: string, errorInfo?: object) => ({
  type,
  error: { error: 422, json: { errorCode, errorInfo } },
});

beforeAll(() => setLocale('en-US'));

test('keeps what a fetched record says, and the region', () => {
  const state = run([
    actions.setRegionData('EUROPE', 'FR'),
    fetched({
      id: '7',
      email: 'jo@example.com',
      countryCode: 'GB',
      posCardEligible: true,
      preferredPaymentMethod: 'APPLE_PAY',
      profile: { name: { givenNames: 'Jo' }, dob: '1990-03-01' },
    }),
  ]);

  expect(state).toMatchObject({
    id: '7',
    email: 'jo@example.com',
    region: 'EUROPE',
    countryCode: 'GB',
    lumoraCardEligible: true,
    isBarcodeEligible: true,
    preferredPaymentMethod: 'CREDIT_CARD',
    profile: { name: { givenNames: 'Jo' }, dob: new Date(1990, 2, 1) },
  });
  expect(run([fetched({ profile: null, posBarcodeEligible: false })])).toMatchObject({
    profile: {},
    isBarcodeEligible: false,
  });
});

test('leaves a name for a profile that does not exist yet', () => {
  const names = { givenNames: 'Jo', surname: 'Li' };
  expect(run([actions.updateConsumerNames(names)]).profile).toBeNull();
  expect(run([actions.updateConsumerNames(names)], { profile: {} }).profile).toEqual({
    name: names,
  });
});

test('leads an e-mail change through its steps', () => {
  const { verificationStep, ...state } = run([
    actions.startUpdateConsumerEmail('new@example.com'),
    { type: actions.START_UPDATE_EMAIL_SUCCESS, data: { id: 'w1' } },
    actions.resendVerificationCode('ChangeEmail-VerifySms'),
    actions.stepForward('ChangeEmail-ResendSms'),
    actions.doVerificationStep('123456'),
    { type: actions.VERIFICATION_STEP_SUCCESS },
    actions.stepForward('ChangeEmail-VerifySms'),
  ]);
  expect(verificationStep).toBe('ChangeEmail-SetNewEmail');
  expect(state).toMatchObject({
    workflowId: 'w1',
    verificationCode: null,
    isPosting: false,
    updateFinished: false,
  });

  const finished = run(
    [
      actions.stepForward('ChangeEmail-VerifyNewEmail'),
      actions.finishVerification('new@example.com'),
    ],
    { ...state, mobileNumber: '0400000000' },
  );
  expect(finished).toMatchObject({
    verificationStep: null,
    email: 'new@example.com',
    mobileNumber: '0400000000',
    updateFinished: true,
  });
});

test('keeps the persisted error through a navigation', () => {
  const persisted = run([actions.persistConsumerError('invalid_code', 'Wrong'), clearError()], {
    errorMessage: 'Wrong',
  });
  expect(persisted).toMatchObject({
    errorMessage: null,
    persistedError: { errorMessage: 'Wrong' },
  });
  expect(run([actions.clearUpdateFinished()], persisted).persistedError.errorMessage).toBeNull();
});

test('takes back a preference that the back-end refused', () => {
  const state = run([
    actions.toggleInbox(true),
    { ...failure(actions.UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE, 'unknown'), optIn: false },
    actions.toggleSubscriptionEmailNew(true),
    { ...failure(actions.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW, 'unknown'), emailOptin: false },
  ]);
  expect(state).toMatchObject({
    isPosting: false,
    errorMessage: null,
    marketingSubscription: {
      inboxOptin: false,
      emailOptin: false,
      errorMessage: 'Sorry, something went wrong.',
    },
  });
});

test.each([
  ['GB', 'UNDECIDED', false],
  ['AU', 'UNDECIDED', true],
  ['GB', 'SUBSCRIBED', true],
  ['AU', 'UNSUBSCRIBED', false],
])('ads in %s with the answer %s: %s', (countryCode, personalizedAds, expected) => {
  const state = run([
    {
      type: actions.FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS,
      data: { personalizedAds },
      countryCode,
    },
  ]);
  expect(state.marketingSubscription.personalizedAdsOptin).toBe(expected);
});

test.each<[string, object, ConsumerState['countryCode'], string]>([
  [
    'the variant of the country',
    failure(actions.UPDATE_CONSUMER_ADDRESS_FAILURE, 'address_suburb_required'),
    'GB',
    'Please enter a valid city.',
  ],
  [
    'the general text elsewhere',
    failure(actions.UPDATE_CONSUMER_ADDRESS_FAILURE, 'address_suburb_required'),
    'AU',
    'Please enter a valid suburb.',
  ],
  [
    "an error's own key",
    { type: actions.CREATE_PROFILE_FAILURE, error: { key: 'postcode_invalid_US_territory' } },
    'US',
    'Sorry, Lumora is not available in US Territories.',
  ],
  [
    'the name of a state',
    failure(actions.CREATE_PROFILE_FAILURE, 'address_state_ineligible', { invalidState: 'NM' }),
    'US',
    'Unfortunately, Lumora is not available for residents of New Mexico at this time.',
  ],
  [
    'something without any answer',
    { type: actions.UPDATE_PROFILE_FAILURE, error: new Error('Network request failed') },
    'US',
    'Sorry, something went wrong.',
  ],
])('explains a failure with %s', (_, action, countryCode, message) => {
  expect(run([action], { countryCode, isPosting: true })).toMatchObject({
    isPosting: false,
    errorMessage: message,
  });
});
