import { fireEvent, screen } from '@testing-library/react-native';

import { analyticsActions } from '#/core/analytics/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import * as consumer from '#/features/account/consumer/selectors';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { CANCEL_PRE_APPROVAL_REQUEST } from '#/features/inStore/preApprovals/actions';
import { CVV_CANCELLED, CVV_SUBMITTED } from '#/features/paying/cards/actions';
import * as cards from '#/features/paying/cards/selectors';
import type { CardRecord } from '#/features/paying/cards/types';
import { playWallet } from '#/test/phoneWallet';
import { countOf, GET_CARD, membershipIs } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from '../actions';
import { getFromRegistration } from '../selectors';
import { LumoraCardAddToWallet } from './LumoraCardAddToWallet';
import { LumoraCardCVV } from './LumoraCardCVV';
import { LumoraCardRemoveCardModal } from './LumoraCardRemoveCardModal';
import { LumoraCardSMSVerification } from './LumoraCardSMSVerification';

const CREATE = 'POST consumers/pos-card';
const TEST_PATH = { 'registration-success-screen-card-setup-CTA': { isTest: true } };

afterEach(() => jest.restoreAllMocks());

const press = async (app: RunningApp, label: string | RegExp) => {
  fireEvent.press(screen.getByLabelText(label));
  await app.settle();
};

describe('adding to the wallet', () => {
  test.each([
    ['nocard', {}, 1, 'lumoraCardSMSVerification'],
    ['card-newphone', {}, 0, 'lumoraCardSMSVerification'],
    ['nocard', TEST_PATH, 0, 'lumoraCardAddCardSuccessModal'],
  ])('%s with %j gets %i new card, and goes on to %s', async (name, flags, made, route) => {
    const app = await startApp(name, { flags });
    await app.show(<LumoraCardAddToWallet />);
    await press(app, /^Add to/);
    expect([app.backEnd.callsOf(CREATE).length, app.navigator.current()]).toEqual([made, route]);
  });

  test("who has a card that doesn't load is offered another try, not the wallet", async () => {
    const app = await startApp('ontime');
    app.backEnd.fail(GET_CARD, '500');
    NavigationService.navigate('lumoraCardAddToWallet');
    await app.show(<LumoraCardAddToWallet />);
    expect(app.navigator.current()).toBe('lumoraCardTryAgainError');
  });

  test('a sign-up that begins the set-up twice makes one card', async () => {
    const app = await startApp('nocard');
    await app.send(actions.setFromRegistration());
    await app.show(<LumoraCardAddToWallet />);
    screen.unmount();
    await app.send(actions.setFromRegistration());
    await app.show(<LumoraCardAddToWallet />);
    expect(app.backEnd.callsOf(CREATE)).toHaveLength(1);
  });

  test('going back frees the tab; a member has no way back, and no terms', async () => {
    const flags = { 'membership-enabled': true, 'direct-to-wallet': true };
    const app = await startApp('card-newphone', { flags });
    await app.show(<LumoraCardAddToWallet fromCardScreen />);
    await press(app, 'Back');
    expect(countOf(app, actions.LOAD_LUMORA_CARD_TAB_DONE)).toBe(1);
    expect(screen.getByTestId('directToWalletTerms')).toBeOnTheScreen();

    await app.send(membershipIs('active'));
    expect(screen.getByText(/Wallet to start shopping/)).toBeOnTheScreen();
    expect(screen.queryByLabelText('Back')).toBeNull();
    expect(screen.queryByTestId('directToWalletTerms')).toBeNull();
  });

  test.each([
    ['back to its prompt', () => NavigationService.goBack(), 0],
    ['for the shop', leaveToShop, 1],
  ])("a sign-up doesn't wait for a set-up that is left %s", async (_, leave, moves) => {
    const app = await startApp('nocard');
    NavigationService.navigate('preApprovedSpendPrompt');
    await app.settle();
    await app.send(actions.setFromRegistration());
    NavigationService.navigate('lumoraCardAddToWallet');
    NavigationService.navigate('termsWebView');
    NavigationService.goBack();
    await app.settle();
    expect(getFromRegistration(app.getState())).toBe(true);
    leave();
    await app.settle();
    expect([getFromRegistration(app.getState()), countOf(app, POST_AUTH_NEXT)]).toEqual([
      false,
      moves,
    ]);
  });
});

describe('the SMS code', () => {
  test.each([
    ['614123456789', /sent to 614\*{5}6789$/],
    ['12345678', /sent to 123\*5678$/],
    ['4154154159', /sent to 415\*{3}4159$/],
    ['1234567', /sent to your mobile phone$/],
  ])('the mobile %s reads %s', async (mobile, prompt) => {
    const app = await startApp('card-newphone');
    jest.spyOn(consumer, 'getMobileNumber').mockReturnValue(mobile);
    await app.show(<LumoraCardSMSVerification />);
    expect(screen.getByText(prompt)).toBeOnTheScreen();
  });

  test('a refusal stays until a new code is sent, and the right one goes to the wallet', async () => {
    const wallet = playWallet();
    const app = await startApp('card-newphone');
    await app.show(<LumoraCardSMSVerification />);
    const field = () => screen.getByLabelText('Enter verification code');
    const type = async (code: string) => {
      fireEvent.changeText(field(), code);
      await app.settle();
    };
    await type('000000');
    await type('00000');
    expect(screen.getByText(/Code is incorrect/)).toBeOnTheScreen();
    expect(app.backEnd.callsOf('POST pos-card/verify')).toHaveLength(1);

    const resend = () => {
      fireEvent.press(screen.getByText(/Resend/));
      return app.settle();
    };
    app.backEnd.fail('POST pos-card/code', '500');
    await resend();
    expect(screen.queryByText(/has been re-sent/)).toBeNull();
    app.backEnd.mend();
    await resend();
    expect(screen.queryByText(/Code is incorrect/)).toBeNull();
    expect(screen.getByText(/has been re-sent/)).toBeOnTheScreen();
    expect(field()).toHaveProp('value', '');
    await type('123456');
    expect(wallet.asked()).toHaveLength(1);
  });
});

test.each([
  ['VISA', '123', false, [CVV_SUBMITTED]],
  ['VISA', '12', false, [CVV_CANCELLED]],
  ['AMEX', '1234', false, [CVV_SUBMITTED]],
  ['VISA', '123', true, [CANCEL_PRE_APPROVAL_REQUEST, CVV_CANCELLED]],
])(
  'the security code of a %s, %s (closed first: %s), answers %j',
  async (brand, code, closes, answers) => {
    const app = await startApp('till');
    const card = { brand, truncatedNumber: '3063', expiry: '2031-04' } as CardRecord;
    jest.spyOn(cards, 'getDefaultCard').mockReturnValue(card);
    await app.show(<LumoraCardCVV />);
    expect(screen.getByDisplayValue('04/31')).toBeOnTheScreen();
    if (closes) await press(app, /close/i);
    fireEvent.changeText(screen.getByLabelText(/cvv|security/i), code);
    fireEvent.press(screen.getByTestId('submitCardBtn'));
    await app.settle();
    screen.unmount();
    const all: string[] = [CVV_SUBMITTED, CVV_CANCELLED, CANCEL_PRE_APPROVAL_REQUEST];
    expect(app.actions.map(({ type }) => type).filter(type => all.includes(type))).toEqual(answers);
  },
);

test('removing an old card answers a waiting log-in once', async () => {
  const app = await startApp('ontime');
  NavigationService.navigate('lumoraCardRemoveCardModal');
  await app.show(<LumoraCardRemoveCardModal />);
  fireEvent.press(screen.getByText('Remove old Card now'));
  await press(app, 'Close');
  expect([countOf(app, POST_AUTH_NEXT), app.navigator.current()]).toEqual([1, 'tabRoot']);
  expect(countOf(app, analyticsActions.LOG_LUMORA_CARD_EVENT)).toBe(2);
});
