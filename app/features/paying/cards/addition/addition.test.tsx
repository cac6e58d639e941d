import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import { walletOf } from '#/backend/state/paying/wallet';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { signOut } from '#/features/comingIn/auth/actions';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { loggedMessages } from '#/platform/measuring/crashLog.web';
import { shield } from '#/platform/security/shield';
import { EVERY_FAULT, type Fault, refuse } from '#/test/fakeBackEnd';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';
import { AddCardContainer } from '../screens/AddCardContainer';
import * as selectors from '../selectors';
import type { CardParams } from '../types';

const START = 'POST cards/start';
const VAULT = 'POST card-vault/tokenise';
const INITIATE = 'POST threeDS/initiate';
const FINALISE = 'POST threeDS/finalise';
const COMPLETE = 'POST cards/complete';

const CARD: CardParams = {
  cardNumber: '4111111111111111',
  cardHolderName: 'Sam Sample',
  cardExpiryMonth: '12',
  cardExpiryYear: '39',
  cardSecurityCode: '737',
};
const SCANNED = { ...CARD, cardNumber: '4000000000000010' };
const CHALLENGED = { ...CARD, cardNumber: '4000000000000028', preferred: false };

const start = async (has3DS = true) => {
  const app = await startApp('emma', { flags: { '3DS-enabled': has3DS } });
  NavigationService.navigate('addCard');
  return app;
};
const events = () =>
  recordedCalls('productAnalytics')
    .map(({ details }) => details)
    .filter(
      ([name]) =>
        /Payment Method|3DS/.test(String(name)) &&
        !/^Viewed [A3].* (Method|Verification)$/.test(String(name)),
    );
const results = ({ actions: seen }: RunningApp) =>
  seen.filter(
    ({ type }) => type === actions.TOKENIZE_CARD_SUCCESS || type === actions.TOKENIZE_CARD_FAILURE,
  );
const bodies = (app: RunningApp, call: string) => app.backEnd.callsOf(call).map(({ body }) => body);
const isSaved = (app: RunningApp, lastFour: string) =>
  walletOf(app.consumer).cards.some(({ truncatedNumber }) => truncatedNumber === lastFour);

/** Everything that has left the app or stays on the phone, but for what the vault was told. */
const toldElsewhere = async (app: RunningApp) =>
  JSON.stringify([
    app.backEnd.calls
      .filter(call => !app.backEnd.callsOf(VAULT).includes(call))
      .map(({ url, headers, body }) => [url, [...headers], body]),
    recordedCalls().map(({ details }) => details),
    loggedMessages(),
    await AsyncStorage.getMany(await AsyncStorage.getAllKeys()),
  ]);
const CARD_DATA = /411111111111|"737"/;

describe('adding a card', () => {
  test.each([true, false])('gives its number to the vault alone (3-D Secure: %s)', async has3DS => {
    const app = await start(has3DS);
    const callback = jest.fn();
    await app.send(actions.paymentAddCard({ ...CARD, usedOCR: true }, 'PROFILE', callback));

    expect(callback.mock.calls).toMatchObject([[{ truncatedNumber: '1111', preferred: true }]]);
    expect(app.backEnd.callsOf(INITIATE)).toHaveLength(has3DS ? 1 : 0);
    expect(bodies(app, COMPLETE)).toMatchObject([{ preferred: true, usedOCR: true }]);
    expect(events().at(-1)).toEqual([
      'Added Payment Method',
      { method: 'scan', context: 'addCard' },
    ]);

    expect(bodies(app, VAULT)).toMatchObject([CARD]);
    expect(app.backEnd.callsOf(VAULT)[0].headers.has('authorization')).toBe(false);
    expect(await toldElsewhere(app)).not.toMatch(CARD_DATA);
    expect(JSON.stringify(app.getState())).not.toMatch(CARD_DATA);
  });

  test.each([
    [{ cardNumber: '6011111111111117', cardHolderName: '' }, 'cardNumber'],
    [{ cardHolderName: 'Sam 4111 1111 1111' }, 'cardHolderName'],
    [{ cardExpiryYear: '20' }, 'cardExpiry'],
    [{ cardNumber: '378282246310005' }, 'cardSecurityCode'],
  ])('sends nothing for %j', async (change, key) => {
    const app = await start();
    await app.send(actions.paymentAddCard({ ...CARD, ...change }, 'PROFILE'));
    expect(selectors.getErrorKey(app.getState())).toBe(key);
    expect(app.backEnd.calls).toEqual([]);
    expect(events()).toEqual([
      ['Added Payment Method Failed', { method: 'manual', context: 'addCard' }],
    ]);
  });

  describe.each([START, VAULT, INITIATE, COMPLETE])('while %s fails', call => {
    const isDone = (fault: Fault) => call === COMPLETE && fault === 'lost after accepted';

    test.each(EVERY_FAULT.filter(fault => !isDone(fault)))(
      'by %s, ends with a message and is not repeated',
      async fault => {
        const app = await start();
        const callback = jest.fn();
        app.backEnd.fail(call, fault);
        await app.send(actions.paymentAddCard(CARD, 'PROFILE', callback));
        await app.waitOut();

        const state = app.getState();
        expect(selectors.getIsPosting(state)).toBe(false);
        expect(selectors.getFailureMessage(state) ?? selectors.getErrorMessage(state)).toMatch(
          /\w/,
        );
        expect(app.backEnd.callsOf(call)).toHaveLength(1);
        expect(callback).not.toHaveBeenCalled();
        expect(await toldElsewhere(app)).not.toMatch(CARD_DATA);
      },
    );

    it('after the form was left, says so by a toast and leaves nothing for the next payment', async () => {
      const app = await start();
      app.backEnd.fail(call, 'no answer');
      await app.send(actions.paymentAddCard(CARD, 'PROFILE'));
      NavigationService.goBack();
      await app.waitOut();

      expect(app.find('QUEUE_TOAST')?.message.type).toBe('FAILURE');
      expect(app.getState().order.showFailureModal).toBe(false);
      expect(selectors.getError(app.getState())).toBeNull();
    });
  });

  it('that takes too long to begin speaks of the connection, and not of the card', async () => {
    const app = await start();
    app.backEnd.fail(START, 'no answer');
    await app.send(actions.paymentAddCard(CARD, 'PROFILE'));
    await app.waitOut();
    expect(selectors.getErrorMessage(app.getState())).toMatch(/connected to the internet/);
  });

  it('is told as added where only the answer was lost', async () => {
    const app = await start();
    const callback = jest.fn();
    app.backEnd.fail(COMPLETE, 'lost after accepted');
    await app.send(actions.paymentAddCard(CARD, 'PROFILE', callback));
    await app.waitOut();
    expect(callback.mock.calls).toMatchObject([[{ truncatedNumber: '1111', preferred: true }]]);
    expect(selectors.getFailureMessage(app.getState())).toBeNull();
  });

  it('stays busy while the fraud service makes its headers', async () => {
    const app = await start();
    jest.spyOn(shield, 'getHeaders').mockReturnValueOnce(new Promise(() => {}));
    await app.send(actions.paymentAddCard(CARD, 'PROFILE'));
    expect(app.backEnd.callsOf(INITIATE)).toHaveLength(1);
    expect(selectors.getIsPosting(app.getState())).toBe(true);
  });
});

describe('a tokenisation for another flow', () => {
  it('ends when its start is refused, and the reason stays on show', async () => {
    const app = await startApp('twice');
    await app.send(actions.tokenizeCard(CARD, true));
    expect(results(app)).toMatchObject([{ type: actions.TOKENIZE_CARD_FAILURE }]);
    expect(selectors.getErrorMessage(app.getState())).toMatch(/already been added/);
  });

  test.each([
    [{ resultCode: 0, traceId: 't' }, { tokeniseCardResult: { traceId: 't' } }],
    [{ resultCode: '0' }, { type: actions.TOKENIZE_CARD_FAILURE, resultCode: '0' }],
    [{}, { type: actions.TOKENIZE_CARD_FAILURE, resultCode: 'unknown' }],
  ])('at its own address, answered %j', async (answer, result) => {
    const app = await start();
    app.backEnd.answers[VAULT] = answer;
    await app.send(
      actions.tokenizeCard({ token: 'saved' }, false, 'http://localhost/card-vault/tokenise', 't'),
    );
    expect(results(app)).toMatchObject([result]);
    expect(app.backEnd.calls.map(({ body }) => body)).toEqual([{ traceId: 't', token: 'saved' }]);
  });

  it("doesn't make a saved method the preferred one", async () => {
    const app = await start();
    await app.send(actions.tokenizeCard({ token: 'saved', preferred: true }, true));
    expect(bodies(app, COMPLETE)).toMatchObject([{ preferred: false, usedOCR: false }]);
  });

  it('completes again after each scan, with the same trace and preference, and is silent once the scan is left', async () => {
    const app = await start();
    await app.send(actions.tokenizeCard({ ...SCANNED, preferred: false }, true));
    expect(app.navigator.current()).toBe('cardScan');
    await app.send({ type: actions.COMPLETE_CARD_ADD_SCAN_DONE });
    const [first, second] = bodies(app, COMPLETE);
    expect(second).toEqual(first);
    expect(first).toMatchObject({ preferred: false });
    expect(results(app)).toEqual([]);

    await app.send({ type: 'GO_BACK' });
    expect(results(app)).toEqual([{ type: actions.TOKENIZE_CARD_FAILURE, failure: 'silent' }]);
    expect(app.getState().cards).toMatchObject({
      error: null,
      showFailureModal: false,
      isCompleteAddScanning: false,
    });
  });
});

test.each([
  ['waits for its scan', SCANNED],
  ['is on its way to the vault', CARD],
])('a card that %s is given up at a sign-out', async (_name, card) => {
  const app = await start();
  if (card === CARD) app.backEnd.hold(VAULT);
  await app.send(actions.tokenizeCard(card, true));
  await app.send(signOut());
  await app.waitOut();
  expect(results(app)).toEqual([{ type: actions.TOKENIZE_CARD_FAILURE, failure: 'silent' }]);
});

describe('a challenge', () => {
  const challenge = async () => {
    const app = await start();
    const callback = jest.fn();
    await app.send(actions.paymentAddCard(CHALLENGED, 'REGISTRATION', callback));
    expect(app.navigator.current()).toBe('addCard3DSWebView');
    const completion = { ...app.navigator.params(), type: actions.REGISTRATION_USER_COMPLETE_3DS };
    return { app, callback, complete: () => app.send(completion) };
  };

  it('that the bank did not pass closes and adds nothing', async () => {
    const { app, complete } = await challenge();
    await complete();
    expect(app.navigator.current()).toBe('addCard');
    expect(selectors.getFailureMessage(app.getState())).toMatch(/Authentication failed/);
    expect(app.backEnd.callsOf(COMPLETE)).toEqual([]);
    expect(events().at(-1)?.[0]).toBe('Viewed 3DS verification Failed');
  });

  it('that was passed, for a card that is then refused, closes and says so', async () => {
    const { app, callback, complete } = await challenge();
    app.backEnd.answers[FINALISE] = {};
    app.backEnd.answers[COMPLETE] = refuse(412, 'card_expiry');
    await complete();
    expect(app.navigator.current()).toBe('addCard');
    expect(selectors.getFailureMessage(app.getState())).toMatch(/has expired/);
    expect(bodies(app, COMPLETE)).toMatchObject([{ preferred: false }]);
    expect(events().at(-1)).toEqual(['New Card Added 3DS Passed', { cardAdd: false }]);
    expect(callback).not.toHaveBeenCalled();
  });

  it('that fails over another screen than the form says so by a toast', async () => {
    const app = await start();
    NavigationService.goBack();
    await app.send(actions.paymentAddCard(CHALLENGED, 'PROFILE'));
    expect(app.find('QUEUE_TOAST')).toBeUndefined();
    await app.send({ ...app.navigator.params(), type: actions.PROFILE_USER_COMPLETE_3DS });
    expect(app.find('QUEUE_TOAST')?.message.content).toMatch(/Authentication failed/);
  });

  test.each([false, true])(
    'that is cancelled tells its origin and closes only itself (left already: %s)',
    async hasLeft => {
      const { app } = await challenge();
      if (hasLeft) NavigationService.goBack();
      await app.send({ type: actions.THREEDS_USER_CANCEL });
      expect(app.find(actions.REGISTRATION_USER_CANCEL_3DS)).toBeDefined();
      expect(app.navigator.current()).toBe('addCard');
    },
  );
});

describe('the add-card screen', () => {
  const open = async (backRouteName?: string) => {
    const app = await start();
    const navigation = {
      isFocused: () => app.navigator.current() === 'addCard',
      goBack: NavigationService.goBack,
    } as ScreenProps['navigation'];
    await app.send(actions.newCardDetailsChanged(CARD));
    await app.show(
      <AddCardContainer navigation={navigation} backRouteName={backRouteName as never} />,
    );
    return app;
  };
  const save = () => fireEvent.press(screen.getByTestId('submitCardBtn'));

  it('sends the billing address as it was last changed', async () => {
    const app = await open();
    const address = {
      street1: '2 New Road',
      street2: '',
      city: 'Bath',
      state: 'Avon',
      postcode: 'BA1 1AA',
      country: 'GB',
    };
    await app.send(actions.updateBillingAddress(address));
    save();
    await app.settle();
    expect(bodies(app, VAULT)).toMatchObject([{ address }]);
    expect(app.find('QUEUE_TOAST')?.message.content).toBe('Successfully added Visa •••• 1111');
  });

  test.each([
    [undefined, 'tabRoot'],
    ['lumoraCardInStore', 'lumoraCardInStore'],
    ['cardScanResult', 'tabRoot'],
  ])('opened with %s ends on %s', async (backRouteName, route) => {
    const app = await open(backRouteName);
    save();
    await app.settle();
    expect(app.navigator.current()).toBe(route);
  });

  it('closes no other screen when the consumer has left before the answer', async () => {
    const app = await open();
    const release = app.backEnd.hold(COMPLETE);
    save();
    await app.settle();
    expect(screen.queryByTestId('submitCardBtn')).toBeNull();
    NavigationService.replace('profile', {});
    release();
    await app.settle();
    expect(isSaved(app, '1111')).toBe(true);
    expect(app.navigator.current()).toBe('profile');
  });
});
