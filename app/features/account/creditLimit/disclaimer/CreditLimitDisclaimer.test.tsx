import { fireEvent, screen } from '@testing-library/react-native';

import { AvailableToSpendInfo } from '#/features/account/myLumora/components/AvailableToSpendInfo';
import { ZENDESK_SHOW_HELP_CENTER } from '#/features/service/helpCentre/actions';
import { startApp } from '#/test/startApp';
import { CreditLimitDisclaimer } from './CreditLimitDisclaimer';

const amount = { amount: 600, currency: 'USD' };

test.each([
  ['ontime', '<p>Terms</p>', true, '218320803'],
  ['ontime', undefined, false, '218320803'],
  ['emma', '<p>Terms</p>', false, '360026392832'],
])('%s with the agreement %s is offered it: %s', async (name, html, isOffered, articleId) => {
  const app = await startApp(name);
  await app.show(<CreditLimitDisclaimer amount={amount} renderedHtml={html} />);
  const button = screen.queryByText('View Installment Agreement');
  expect(Boolean(screen.queryByTestId('installmentAgreementBtn'))).toBe(isOffered);
  if (button) fireEvent.press(button);
  expect(app.navigator.params()).toEqual(isOffered ? { renderedPPAHtml: html } : undefined);

  fireEvent.press(screen.getByTestId('howItWorkslink'));
  expect(app.find(ZENDESK_SHOW_HELP_CENTER)).toMatchObject({ articleId });
});

test('a limit that is not known is not explained as nothing to spend', async () => {
  const app = await startApp('ontime', { signedOut: true });
  app.backEnd.fail('GET consumers/limit', '500');
  await app.logIn();
  await app.show(<AvailableToSpendInfo />);
  fireEvent.press(screen.getByTestId('creditLimit'));
  await app.show(<CreditLimitDisclaimer amount={Object(app.navigator.params()).amount} />);
  expect(screen.getByTestId('amount')).toHaveTextContent('$-');
});
