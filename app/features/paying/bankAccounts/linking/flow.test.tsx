import { screen, userEvent } from '@testing-library/react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openBankLink } from '#/platform/paying/bankLink';
import { EVERY_FAULT, refuse } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import {
  getBankAccountsSavedAction,
  handlePlaidExit,
  handlePlaidStart,
  handlePlaidSuccess,
  saveBankAccount,
} from '../actions';
import { getBankAccountSelectValidAccountsSorted, getBankAccountsSaved } from '../selectors';
import { AddBankAccountContainer } from './screens/AddBankAccountContainer';
import { BankAccountErrorAccountSelectGeneric } from './screens/BankAccountErrorAccountSelectGeneric';
import { BankAccountErrorAccountSelectNoAccounts } from './screens/BankAccountErrorAccountSelectNoAccounts';
import { BankAccountErrorEligibility } from './screens/BankAccountErrorEligibility';
import { BankAccountSuccessAccountSelect } from './screens/BankAccountSuccessAccountSelect';
import { SelectBankAccountContainer } from './screens/SelectBankAccountContainer';

jest.mock('#/platform/paying/bankLink', () => ({
  openBankLink: jest.fn(),
  onBankLinkEvent: () => () => {},
}));

type App = Awaited<ReturnType<typeof startApp>>;

const TOKEN = 'POST create-link-token';
const FIND = 'POST add-public-token';
const SAVE = 'POST link-account';
const LIST = 'GET consumers/bank-accounts';
const GENERIC = 'bankAccountErrorAccountSelectGeneric';
const NO_ACCOUNTS = 'bankAccountErrorAccountSelectNoAccounts';

const start = async (flags = {}) => {
  const app = await startApp('jordan', { flags });
  NavigationService.navigate('paymentMethods');
  return app;
};

/** What lies on the screen where linking began. */
const linkingScreens = (app: App) => {
  const stack = app.navigator.stack();
  expect(stack).toContain('paymentMethods');
  return stack.slice(stack.indexOf('paymentMethods') + 1);
};

const signIn = async (app: App, publicToken = 'bayside', callback?: () => void) => {
  await app.send(handlePlaidStart(callback));
  await app.send(handlePlaidSuccess({ publicToken }));
};

const saveFirst = (app: App) =>
  saveBankAccount(getBankAccountSelectValidAccountsSorted(app.getState())![0]);
const savedMasks = (app: App) =>
  getBankAccountsSaved(app.getState())?.map(({ numberMask }) => numberMask);

const press = async (app: App, name: string | RegExp, role = 'button') => {
  await userEvent.press(screen.getByRole(role, { name }));
  await app.settle();
};

afterEach(() => jest.restoreAllMocks());

describe('the first screen', () => {
  test('opened by a link, it asks for a token, whatever failed before', async () => {
    const app = await start();
    app.backEnd.fail(LIST, '500');
    await app.send(getBankAccountsSavedAction());
    NavigationService.navigate('addBankAccount');
    await app.show(<AddBankAccountContainer />);
    await app.settle();

    jest.mocked(openBankLink).mockResolvedValue({ success: { publicToken: 'harbor' } });
    await press(app, 'Continue');
    expect(openBankLink).toHaveBeenLastCalledWith({
      token: expect.stringMatching(/^link-/),
      noLoadingState: false,
    });
    expect(app.backEnd.callsOf(TOKEN).map(({ body }) => body)).toEqual([
      { redirectUri: expect.stringMatching(/account\/plaid-oauth$/) },
    ]);
    expect(linkingScreens(app)).toEqual(['selectBankAccount']);
  });

  test('after a start it asks for no second token, which would drop the callback', async () => {
    const app = await start();
    app.backEnd.hold(TOKEN);
    await app.send(handlePlaidStart(() => {}));
    await app.show(<AddBankAccountContainer />);
    expect(app.backEnd.callsOf(TOKEN)).toHaveLength(1);
    expect(screen.queryByText('Continue')).toBeNull();
  });

  test.each([
    ['closed by the consumer', handlePlaidExit({}), []],
    ['ended by an error', handlePlaidExit({ error: { errorCode: 'X' } }), [GENERIC]],
    ['finished without a public token', handlePlaidSuccess({}), [GENERIC]],
  ])('the service %s', async (_case, outcome, above) => {
    const app = await start();
    await app.send(handlePlaidStart());
    await app.send(outcome);
    expect(linkingScreens(app)).toEqual(['addBankAccount', ...above]);
  });
});

describe.each([
  [TOKEN, ['bankAccountErrorAddBank']],
  [FIND, ['selectBankAccount', GENERIC]],
  [SAVE, ['selectBankAccount', GENERIC]],
])('%s', (call, screens) => {
  const reach = async (app: App) => {
    await (call === TOKEN ? app.send(handlePlaidStart()) : signIn(app));
    if (call === SAVE) await app.send(saveFirst(app), saveFirst(app));
  };

  test.each(EVERY_FAULT)('%s: asked once, and told as it really ended', async fault => {
    const app = await start();
    app.backEnd.fail(call, fault);
    await reach(app);
    await app.waitOut();
    expect(app.backEnd.callsOf(call)).toHaveLength(1);
    const isSaved = call === SAVE && fault === 'lost after accepted';
    expect(linkingScreens(app)).toEqual(isSaved ? ['bankAccountSuccessAccountSelect'] : screens);
  });

  test('a failure after the consumer has left opens nothing', async () => {
    const app = await start();
    app.backEnd.fail(call, 'no answer');
    await reach(app);
    NavigationService.goBack();
    await app.waitOut();
    expect(linkingScreens(app)).toEqual([]);
  });
});

test("a bank that answers late doesn't put its accounts among those of the next one", async () => {
  const app = await start();
  const arrive = app.backEnd.delay(FIND);
  await signIn(app);
  NavigationService.goBack();
  await signIn(app, 'harbor');
  arrive();
  await app.settle();
  expect(app.getState().bankAccount.accountSelect.bank?.name).toBe('Harbor Credit Union');
});

test('an account saved after the consumer has left joins their list and replaces no screen', async () => {
  const app = await start();
  await signIn(app);
  const release = app.backEnd.hold(SAVE);
  await app.send(saveFirst(app));
  NavigationService.goBack();
  release();
  await app.settle();
  expect(linkingScreens(app)).toEqual([]);
  expect(savedMasks(app)).toEqual(['6789', '1122']);
});

test('only accounts that nobody has linked can be chosen, and they come first', async () => {
  const app = await start();
  const log = jest.spyOn(amplitudeClient, 'logEventWithProps');
  await signIn(app);
  expect(log).toHaveBeenCalledWith('Viewed Select Bank Account', {
    accounts: app.getState().bankAccount.accountSelect.accounts,
  });
  await app.show(<SelectBankAccountContainer />);
  await app.pass(100);

  const rows = screen.getAllByRole('radio');
  [/Everyday/, /Bills/, /Premier/, /Joint/].forEach((name, index) =>
    expect(rows[index]).toHaveTextContent(name),
  );
  expect(rows).toHaveLength(4);
  expect(screen.getByText(/already linked to your/)).toBeOnTheScreen();
  expect(screen.getByText(/already linked to 2 other/)).toBeOnTheScreen();

  await press(app, /Premier/, 'radio');
  await press(app, /Joint/, 'radio');
  expect(screen.getByRole('button', { name: 'Link bank account' })).toBeDisabled();

  await press(app, /Bills/, 'radio');
  await press(app, 'Link bank account');
  expect(linkingScreens(app)).toEqual(['bankAccountSuccessAccountSelect']);
  expect(app.navigator.params()).toMatchObject({ savedAccount: { numberMask: '7788' } });
});

describe('the callback of a start', () => {
  test('waits for a list that holds the new account', async () => {
    const app = await start();
    const callback = jest.fn();
    await signIn(app, 'bayside', callback);
    app.backEnd.fail(LIST, '500');
    await app.send(saveFirst(app));
    expect(callback).not.toHaveBeenCalled();

    app.backEnd.mend();
    await app.send(getBankAccountsSavedAction());
    await app.send(getBankAccountsSavedAction());
    expect(callback).toHaveBeenCalledTimes(1);
    expect(callback.mock.calls[0][0].data.account).toEqual(
      getBankAccountsSaved(app.getState())?.[1],
    );
  });

  test('is dropped by another start', async () => {
    const app = await start();
    const callback = jest.fn();
    await app.send(handlePlaidStart(callback));
    await signIn(app);
    await app.send(saveFirst(app));
    await app.send(getBankAccountsSavedAction());
    expect(savedMasks(app)).toHaveLength(2);
    expect(callback).not.toHaveBeenCalled();
  });
});

test.each([
  { isPromptOn: true, callback: undefined, button: 'Yes, make preferred' },
  { isPromptOn: true, callback: () => {}, button: 'Close' },
  { isPromptOn: false, callback: undefined, button: 'Close' },
])(
  'the success screen offers "$button" with the flag $isPromptOn and the callback $callback',
  async ({ isPromptOn, callback, button }) => {
    const app = await start({ 'prompt-ach': isPromptOn });
    await signIn(app, 'harbor', callback);
    await app.send(saveFirst(app));
    await app.show(<BankAccountSuccessAccountSelect {...app.navigator.params()} />);
    expect(screen.getByText('•••• 2048')).toBeOnTheScreen();
    expect(screen.getByText(/^(Close|Yes, make preferred)$/)).toHaveTextContent(button);
  },
);

describe('an error screen leaves nothing of the failed try behind', () => {
  const breakOff = async (app: App) => {
    await app.send(handlePlaidStart());
    await app.send(handlePlaidExit({ error: { errorCode: 'X' } }));
  };
  const FAILURES = {
    'a bank without accounts': (app: App) => signIn(app, 'empty'),
    'a failed search': (app: App) => signIn(app, 'unknown'),
    'a refused account': async (app: App) => {
      await signIn(app);
      app.backEnd.answers[SAVE] = refuse(412, 'precondition_failed');
      await app.send(saveFirst(app));
    },
    'a broken sign-in': breakOff,
    'a broken sign-in after an earlier link': async (app: App) => {
      await signIn(app);
      NavigationService.goBack();
      await breakOff(app);
    },
  };

  test.each([
    ['a bank without accounts', NO_ACCOUNTS, 'Try again', ['addBankAccount']],
    ['a bank without accounts', NO_ACCOUNTS, 'Link bank later', []],
    ['a failed search', GENERIC, 'Try again', ['addBankAccount']],
    ['a refused account', GENERIC, 'Try again', ['selectBankAccount']],
    ['a broken sign-in', GENERIC, 'Try again', ['addBankAccount']],
    ['a broken sign-in', GENERIC, 'Link bank later', []],
    ['a broken sign-in after an earlier link', GENERIC, 'Try again', ['selectBankAccount']],
  ] as const)('%s, %s: %s', async (failure, errorScreen, button, screens) => {
    const app = await start();
    await FAILURES[failure](app);
    expect(app.navigator.current()).toBe(errorScreen);
    await app.show(
      errorScreen === GENERIC ? (
        <BankAccountErrorAccountSelectGeneric />
      ) : (
        <BankAccountErrorAccountSelectNoAccounts />
      ),
    );
    await press(app, button);
    expect(linkingScreens(app)).toEqual(screens);
  });
});

test('who adds a card after a refusal comes back to where linking begins', async () => {
  const app = await start();
  NavigationService.navigate('bankAccountErrorEligibility');
  await app.show(<BankAccountErrorEligibility />);
  await press(app, 'Add debit or credit card');
  expect(linkingScreens(app)).toEqual(['addCard']);
});
