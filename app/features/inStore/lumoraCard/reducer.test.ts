/*
 * Feeds actions to the slice's reducer and checks the state that results. The helper after folds
 * its actions over the initial state, from first to last, so a test reads as a short history.
 */
import { initialiseLocale } from '#/core/i18n/locale';
import { action, type AppAction } from '#/core/state/actions';
import * as actions from './actions';
import { initialState, lumoraCard } from './reducer';
import { LMCardType, NFCPaymentMethods } from './types';

const { success, failure } = actions.getLumoraCardRoutine;
const after = (...sent: AppAction[]) => sent.reduce(lumoraCard, initialState);

const card = { token: 'token', lastFour: '7003', cardType: LMCardType.IN_STORE };
const walletTokens = [{ referenceId: 'one', serviceProvider: 'VISA' }];
const walletToken = { walletProvider: NFCPaymentMethods.ApplePay, referenceId: 'one' };
/**
 * The shape of a failed request: a status, and a body with the code and perhaps a message.
 */
const refusal = (errorCode: string, message?: string) => ({
  error: 500,
  json: { errorCode, message },
});

// The expected messages are translated texts, so a locale has to be loaded first.
beforeAll(() => initialiseLocale('NORTH_AMERICA'));

// Each row is one failed action and the error that it leaves in a fresh state. Null means that no
// error is set: a 404 only says that there is no card, and a failure without an error changes
// nothing.
test.each<[string, AppAction, object | null]>([
  [
    "the back-end's words",
    failure(refusal('down', 'Back soon')),
    { key: 'down', message: 'Back soon' },
  ],
  [
    'a time-out, whatever it says',
    failure(refusal('timeout_error', 'Timeout')),
    { key: 'timeout_error', message: expect.stringMatching(/connection/) },
  ],
  ['no answer', failure({}), { message: 'Sorry, we encountered a problem' }],
  ['no card', failure({ error: 404 }), null],
  [
    'a creation without a body',
    action(actions.CREATE_LUMORA_CARD_FAILURE, { error: new Error('offline') }),
    { key: '', message: expect.stringMatching(/try again later/) },
  ],
  [
    'a failure without an error',
    action(actions.CREATE_LUMORA_CARD_FAILURE, { error: undefined }),
    null,
  ],
  [
    'a wrong code',
    action(actions.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE, { error: refusal('invalid_sms_code') }),
    { key: 'invalid_sms_code', message: 'Code is incorrect or has expired. Please try again.' },
  ],
  [
    'a code that was not checked',
    action(actions.VERIFY_LUMORA_CARD_SMS_CODE_FAILURE, { error: refusal('down') }),
    { key: 'down', message: 'An unexpected error occurred. Please try again later.' },
  ],
])('the error of %s', (_, failed, error) => {
  expect(after(failed).error).toEqual(error);
});

test('an error outlives a 404 and the app-wide clearing, but not a fetched card', () => {
  // The 404 comes second and sets only the not-found flag, so the error "down" stays. The third
  // action has another type than the slice's own CLEAR_ERROR and is ignored.
  const failures: AppAction[] = [
    failure(refusal('down')),
    failure({ error: 404 }),
    action('error/CLEAR_ERROR'),
  ];
  expect(after(...failures)).toMatchObject({ error: { key: 'down' }, lumoraCardNotFound: true });
  expect(after(...failures, success({ data: card }))).toMatchObject({
    error: null,
    lumoraCardNotFound: false,
    hasAttemptedFetch: true,
  });
});

test('a record replaces the fields that it has, and never those that the slice sets', () => {
  // This record has no walletTokens, so those of the first one stay. Its lumoraCardNotFound is
  // true, but the reducer writes false over it.
  const upgraded = { ...card, cardType: LMCardType.ANYWHERE, lumoraCardNotFound: true };
  expect(
    after(success({ data: { ...card, walletTokens } }), success({ data: upgraded })),
  ).toMatchObject({ walletTokens, cardType: 'ANYWHERE', lumoraCardNotFound: false });
});

// A missing flag counts as the phone's wallet, not the watch.
test.each([
  [undefined, true, false],
  [true, false, true],
])('a card that is added, to the watch: %s', (isCardAddedToWatch, inWallet, onWatch) => {
  expect(
    after(action(actions.ADD_LUMORA_CARD_TO_WALLET_SUCCESS, { walletToken, isCardAddedToWatch })),
  ).toMatchObject({
    isLumoraCardAddedToWallet: inWallet,
    isLumoraCardAddedToWatch: onWatch,
    walletToken,
  });
});
