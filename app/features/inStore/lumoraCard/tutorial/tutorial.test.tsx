/*
 * Tests the tutorial from page list to exits, mostly by rendering the container in a started app
 * and checking the route, the dispatched actions or the navigation calls. The page list is tested
 * directly, without rendering.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { analyticsActions } from '#/core/analytics/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { POST_AUTH_NEXT } from '#/features/comingIn/launch/actions';
import { countOf } from '#/test/serviceCard';
import { startApp } from '#/test/startApp';
import { LOAD_LUMORA_CARD_TAB_DONE, setFromRegistration } from '../actions';
import { quietFetch } from '../flows/getCard';
import { LumoraCardTutorialContainer } from './LumoraCardTutorialContainer';
import { LumoraCardTutorialPageData } from './LumoraCardTutorialPageData';

const { width } = Dimensions.get('window');

/**
 * The card is fetched before the tutorial is shown, so the exits decide on a store that already
 * has the answer.
 */
const open = async (name: string, flags = {}) => {
  const app = await startApp(name, { flags });
  await app.send(quietFetch());
  NavigationService.navigate('lumoraCardTutorial');
  await app.show(<LumoraCardTutorialContainer />);
  return app;
};

/**
 * The content is always two windows wide, so the last page rests at x = width and anything beyond
 * that is the pull.
 */
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId('tutorialPages'), {
    nativeEvent: { contentOffset: { x }, contentSize: { width: 2 * width } },
  });

// The benefits page replaces the in-store page and also drops the stores page, whether or not the
// tutorial is simplified.
test.each([
  [true, false, true, ['benefits']],
  [false, true, true, ['benefits', 'activate']],
  [false, true, false, ['in-store', 'activate']],
  [false, false, false, ['in-store', 'stores', 'activate']],
])('direct %s, simplified %s, benefits %s: %j', (isDirect, isSimplified, hasBenefits, keys) => {
  const pages = LumoraCardTutorialPageData(isDirect, isSimplified, hasBenefits, 'US');
  expect(pages.map(({ key }) => key.replace('education-card-', ''))).toEqual(keys);
});

// The first two rows differ only in the card's state, the second and third only in the identity
// check.
test.each([
  ['ontime', true, 'walletTab'],
  ['nocard', true, 'idvConfirmInfo'],
  ['nocard', false, 'lumoraCardAddToWallet'],
  ['nocard-au', true, 'lumoraCardAddToWallet'],
])('%s, with the identity check %s, continues to %s', async (name, hasCheck, route) => {
  const app = await open(name, { 'direct-to-wallet': true, 'in-store-idv': hasCheck });
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(app.navigator.current()).toBe(route);
});

test.each([
  [true, 1, 0],
  [false, 0, 1],
])('skipping (from a sign-up: %s) frees what waits', async (isSignUp, signUps, tabs) => {
  const app = await open('nocard');
  if (isSignUp) await app.send(setFromRegistration());
  // The second press checks that skipping answers once: the counts below stay at 1.
  fireEvent.press(screen.getByTestId('skipTutorial'));
  fireEvent.press(screen.getByTestId('skipTutorial'));
  await app.settle();
  expect([POST_AUTH_NEXT, LOAD_LUMORA_CARD_TAB_DONE].map(type => countOf(app, type))).toEqual([
    signUps,
    tabs,
  ]);
});

test('each page that is turned to is logged, and a pull past the last continues once', async () => {
  const app = await open('nocard-au');
  // Spied on only after opening, so that the navigation to the tutorial itself isn't counted.
  const navigate = jest.spyOn(NavigationService, 'navigate');
  // -20 stays on the first page, width - 1 already counts as the second, 0 goes back, and width +
  // 50 lies exactly on the limit, which isn't enough to continue.
  for (const x of [-20, width - 1, 0, width + 50]) scrollTo(x);
  expect(navigate).not.toHaveBeenCalled();
  for (const x of [width + 51, width + 80]) scrollTo(x);
  expect(navigate).toHaveBeenCalledTimes(1);
  const events = JSON.stringify(
    app.actions.filter(({ type }) => type === analyticsActions.LOG_LUMORA_CARD_EVENT),
  );
  // The first 1 comes from mounting. The pull to -20 and the two past the limit change no page and
  // so log nothing.
  expect(events.match(/(?<=Viewed Tutorial Step )\d/g)).toEqual(['1', '2', '1', '2']);
});
