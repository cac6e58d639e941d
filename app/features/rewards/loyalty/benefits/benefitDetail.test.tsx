import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { getGiftCards, getLoyaltyStatus } from '../actions';
import { getLoyaltyTiers } from '../selectors';
import { LoyaltyBenefitDetailScreen } from './LoyaltyBenefitDetailScreen';

jest.mock('#/core/sharedComponents/text/LMHtmlText', () => {
  const { Text } = jest.requireActual('react-native');
  return { LMHtmlText: ({ html }: { html: string }) => <Text>{html}</Text> };
});

const ENROLLMENT = 'GET npuf-enrollment-status';
const CHANGE = 'PUT change-npuf-enrollment';
const LABEL = 'Pay nothing up front:';

const start = async (name: string, flags = {}) => {
  const app = await startApp(name, { flags });
  await app.send(getLoyaltyStatus(), getGiftCards(true));
  return app;
};

test('a link finds a benefit by its title, and leads to all of them where there is none', async () => {
  const app = await start('many');
  await app.show(<LoyaltyBenefitDetailScreen benefitTitle="payNOTHINGupfront" />);
  screen.getByText('Pay nothing up front');
  expect(app.navigator.screens).toEqual([]);

  // This one is Diamond's alone.
  const gold = await start('ontime');
  await gold.show(<LoyaltyBenefitDetailScreen benefitTitle="earlyaccess" />);
  expect(gold.navigator.screens).toEqual(['loyalty']);
  expect(gold.navigator.params()).toEqual({ scrollTo: 'benefits' });
});

test('gift cards of a tier to come say what it takes, and show from that tier on', async () => {
  const app = await start('jordan');
  const [, , platinum] = getLoyaltyTiers(app.getState());
  const benefit = platinum.benefits.find(({ benefitType }) => benefitType === 'giftCard');
  await app.show(<LoyaltyBenefitDetailScreen benefit={benefit} benefitTier={platinum} />);
  screen.getByText('Earn 250 more points to unlock Platinum gift cards');
  expect(screen.getAllByTestId('loyaltyGiftCard')).toHaveLength(3);
  screen.getByText('Sunday Linen');
  expect(screen.queryByText('Fern & Thread')).toBeNull();
});

test('the switch comes once its state is known, and goes back if the change fails', async () => {
  const app = await start('many');
  app.backEnd.fail(ENROLLMENT, '500');
  app.backEnd.calls.length = 0;
  await app.show(<LoyaltyBenefitDetailScreen benefitTitle="paynothingupfront" />);
  await app.pass(3000);
  expect(app.backEnd.callsOf(ENROLLMENT)).toHaveLength(2);
  expect(screen.queryByLabelText(LABEL)).toBeNull();
  app.backEnd.mend();
  await app.pass(3000);
  await app.pass(6000);
  expect(app.backEnd.callsOf(ENROLLMENT)).toHaveLength(3);

  const control = () => screen.getByRole('switch', { name: LABEL });
  app.backEnd.fail(CHANGE, '500');
  fireEvent(control(), 'valueChange', true);
  expect(control().props.value).toBe(true);
  await app.settle();
  expect(control().props.value).toBe(false);

  // Taken, though the phone isn't told.
  app.backEnd.fail(CHANGE, 'lost after accepted');
  fireEvent(control(), 'valueChange', true);
  await app.settle();
  expect(control().props.value).toBe(true);
});

test('before a year as a customer there is no switch', async () => {
  const app = await start('quest-done');
  const [, , platinum] = getLoyaltyTiers(app.getState());
  await app.show(<LoyaltyBenefitDetailScreen unlocked benefit={platinum.benefits[0]} />);
  screen.getByText('Pay nothing up front');
  expect(app.backEnd.callsOf(ENROLLMENT)).not.toHaveLength(0);
  expect(screen.queryByLabelText(LABEL)).toBeNull();
});
