import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { getLoyaltyStatus } from '../actions';
import { LoyaltyTierBenefitsSection } from './LoyaltyTierBenefitsSection';

jest.mock('#/core/sharedComponents/text/LMHtmlText', () => {
  const { Text } = jest.requireActual('react-native');
  return { LMHtmlText: ({ html }: { html: string }) => <Text>{html}</Text> };
});

const open = async (name: string, flags = {}) => {
  const app = await startApp(name, { flags });
  await app.send(getLoyaltyStatus());
  await app.show(<LoyaltyTierBenefitsSection />);
  const press = async (text: string) => {
    fireEvent.press(screen.getByText(text));
    await app.settle();
  };
  return { app, press };
};

const titles = () =>
  screen.getAllByText(/ benefits$/).map(({ props }) => [props.children].flat().join(''));

test('the next tier shows, and the others when asked for', async () => {
  const { press } = await open('jordan');
  expect(titles()).toEqual(['Mint benefits', 'Gold benefits', 'Show all benefits']);
  await press('Show all benefits');
  expect(titles()).toEqual(['Mint', 'Gold', 'Platinum', 'Diamond'].map(tier => `${tier} benefits`));
  await press('Show less');
  expect(eventsNamed('Loyalty - Benefits Show All Button - Pressed')).toEqual([
    { currentTierId: '1' },
  ]);
});

test('the highest tier has none above it', async () => {
  await open('many');
  expect(titles()).toEqual(['Diamond benefits']);
});

const page = 'loyaltyBenefitDetail';
const tiering = 'loyalty-gift-card-tiering';

test.each([
  ['a page of its own', 'jordan', 'Another day to pay', {}, [page]],
  ['a link', 'jordan', 'Member offers', {}, ['loyaltyAvailableOffers']],
  ['gift cards of a tier to come', 'jordan', 'Gift cards', {}, [page]],
  ['gift cards that are locked', 'jordan', 'Gift cards', { [tiering]: false }, []],
  ['anything of who is locked out', 'late', 'Member offers', {}, []],
  ['anything of who has not joined', 'rewards', 'Member offers', {}, ['loyaltyOptInBottomSheet']],
])('a press on %s', async (_benefit, name, title, flags, screens) => {
  const { app, press } = await open(name, flags);
  await press(title);
  expect(app.navigator.screens).toEqual(screens);
});

const tenure = 'loyalty-v2-npuf-tenure-requirement';
const RULE = 'Yours a year after your first order.';

test('paying nothing up front tells whether it is on, or when it will be to have', async () => {
  const { app } = await open('many', { [tenure]: false });
  expect(app.backEnd.callsOf('GET npuf-enrollment-status')).toHaveLength(1);
  screen.getByText('Off');
  expect(screen.queryByText(RULE)).toBeNull();
  await open('rewards', { [tenure]: true }).then(({ press }) => press('Show all benefits'));
  screen.getByText(RULE);
});
