import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { sizes } from '#/core/styles/tachyons';
import { initiateGetPreApprovalSummaryFlow } from '#/features/inStore/preApprovals/actions';
import { getCurrentPreApprovalSummary } from '#/features/inStore/preApprovals/selectors';
import { startApp } from '#/test/startApp';
import { getCreditLimit } from '../actions';
import { AvailableToSpend } from './AvailableToSpend';
import { AvailableToSpendModal } from './AvailableToSpendModal';
import { CardNotSetup } from './CardNotSetup';

const SUMMARY = 'POST consumers/pre-approval-summary';

/** No summary is held yet. */
const startWithoutSummary = async () => {
  const app = await startApp('ontime', { signedOut: true });
  const release = app.backEnd.hold(SUMMARY);
  await app.logIn();
  return { ...app, release };
};

test("the summary's amount is shown, and explained with its agreement", async () => {
  const app = await startApp('ontime');
  await app.send(initiateGetPreApprovalSummaryFlow());
  await app.show(<AvailableToSpend onPressPayButton={jest.fn()} />);
  const { amount, renderedHtml } = getCurrentPreApprovalSummary(app.getState())!;
  expect(screen.getByTestId('amount')).toHaveTextContent(formatMoney(amount!));

  fireEvent.press(screen.getByRole('button', { name: /pre-approved/i }));
  expect(app.navigator.current()).toBe('creditLimitDisclaimer');
  expect(app.navigator.params()).toMatchObject({ amount, renderedHtml });
});

test.each([
  [1, 'f1'],
  [1.3, 'f2'],
  [3, 'f2'],
] as const)('with words %d times as large the amount takes the type %s', async (scale, step) => {
  const window = Dimensions.get('window');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, fontScale: scale });
  const app = await startApp('ontime');
  await app.send(initiateGetPreApprovalSummaryFlow());
  await app.show(<AvailableToSpend onPressPayButton={jest.fn()} />);
  fireEvent(screen.getByTestId('amount'), 'layout', { nativeEvent: { layout: { width: 230 } } });
  expect(screen.getByTestId('amount')).toHaveStyle({ fontSize: sizes[step] });
});

test.each([
  [false, false, false, 'Pre-approved to spend in-store'],
  [false, false, true, 'Pre-approved to spend in-store'],
  [false, true, false, 'Pre-approved, see Agreement'],
  [true, false, false, 'Pay in 4 pre-approved to spend'],
  [true, false, true, 'Pay in 4 pre-approved, see Agreement'],
  [true, true, false, 'Pay in 4 pre-approved, see Agreement'],
])('pay in 4 %s, direct to wallet %s, member %s: %s', async (flex, direct, isMember, text) => {
  const flags = { 'flex-ui-redesign': flex, 'direct-to-wallet': direct };
  const app = await startApp('ontime', { flags });
  await app.show(<AvailableToSpend isActiveMember={isMember} onPressPayButton={jest.fn()} />);
  expect(screen.getByTestId('disclaimerText')).toHaveTextContent(text);
  fireEvent.press(screen.getByTestId(isMember ? 'membershipManagementBtn' : 'howItWorksBtn'));
  expect(app.navigator.current()).toBe(isMember ? 'membershipManagement' : 'lumoraCardHowItWorks');
});

test.each([
  ['after a failure the amount stays a shimmer, and paying can be tried', false, 1],
  ['while the amount loads, the button takes no press', true, 0],
])('%s', async (_, loading, presses) => {
  const app = await startApp('ontime', { signedOut: true });
  app.backEnd.fail(SUMMARY, '500');
  await app.logIn();
  await app.send(initiateGetPreApprovalSummaryFlow());
  const pay = jest.fn();
  await app.show(<AvailableToSpend displayInNav loading={loading} onPressPayButton={pay} />);
  expect(screen.getAllByTestId('horizontalLoader')).toHaveLength(loading ? 3 : 1);
  fireEvent.press(screen.getByText('Pay in-store'));
  expect(pay).toHaveBeenCalledTimes(presses);
});

test('the modal waits for the summary', async () => {
  const app = await startWithoutSummary();
  await app.send(initiateGetPreApprovalSummaryFlow());
  await app.show(<AvailableToSpendModal />);
  expect(screen.getByTestId('loadingIndicator')).toBeOnTheScreen();
  app.release();
  await app.settle();
  expect(screen.getByTestId('amount')).toHaveTextContent(/^\$[1-9]/);
});

test.each([
  ['ontime', /^\$[1-9]/],
  ['jordan', /^\$0\.00$/],
])('before the set-up, %s sees the credit limit, which the icon explains', async (name, shown) => {
  const app = await startApp(name);
  await app.send(getCreditLimit());
  await app.show(<CardNotSetup activeLMCardName="Lumora" onPressSetupCard={jest.fn()} />);
  expect(screen.getByTestId('amount')).toHaveTextContent(shown);
  fireEvent.press(screen.getByTestId('limitInfoBtn'));
  expect(app.navigator.params()).toEqual({ amount: app.getState().creditLimit.limit });
});

test("without a card, a limit that couldn't be loaded isn't shown as nothing to spend", async () => {
  const app = await startApp('ontime', { signedOut: true });
  app.backEnd.fail('GET consumers/limit', '500');
  await app.logIn();
  await app.show(<CardNotSetup activeLMCardName="Lumora" onPressSetupCard={jest.fn()} />);
  expect(screen.getByTestId('amount')).toHaveTextContent('$-');
});
