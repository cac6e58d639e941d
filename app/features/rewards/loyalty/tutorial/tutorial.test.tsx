import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { updateShowHubTutorial } from '../actions';
import { getShowHubTutorial } from '../selectors';
import { getBenefitsByCountry } from './BenefitsPage';
import { LoyaltyHubTutorialScreen } from './LoyaltyHubTutorialScreen';

const { width } = Dimensions.get('window');

const open = async (name: string) => {
  const app = await startApp(name);
  await app.send(updateShowHubTutorial(true));
  NavigationService.navigate('loyaltyHubTutorialScreen');
  await app.show(<LoyaltyHubTutorialScreen />);
  await app.pass(100);
  return app;
};

const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId('tutorialPages'), {
    nativeEvent: { contentOffset: { x }, contentSize: { width: 3 * width } },
  });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['skip', 1, () => press('Close')],
  [
    'done',
    3,
    () => {
      scrollTo(2 * width);
      press('Done');
    },
  ],
  [
    'scrollBack',
    3,
    () => {
      for (const x of [2 * width, 2 * width + 50, 2 * width + 51, 2 * width + 80]) scrollTo(x);
    },
  ],
])('it can be left by "%s", once and for all', async (exitMode, pageNumberReached, leave) => {
  const app = await open('jordan');
  leave();
  await app.settle();
  expect(eventsNamed('Loyalty - Hub Tutorial - Seen')).toEqual([{ exitMode, pageNumberReached }]);
  expect(app.navigator.screens).toEqual(['loyaltyHubTutorialScreen', 'back']);
  expect(getShowHubTutorial(app.getState())).toBe(false);
});

test.each([
  ['jordan', ['50 points', 'Unlock Diamond', '200 points'], 'Offer + Diamond'],
  ['emma', ['150 points', 'Unlock Diamond', '200 points'], 'Diamond'],
  ['olivia', ['100 points', 'Unlock Platinum', '400 points'], 'Offer'],
  ['margot', ['100 points', 'Débloquer Diamond', '200 points'], 'Offre'],
])('the sample of %s suits the country', async (name, texts, milestone) => {
  await open(name);
  texts.forEach(text => screen.getByText(text));
  expect(screen.getAllByText(milestone, { includeHiddenElements: true })).not.toEqual([]);
});

test('two countries have no purchase without a first payment', () => {
  const counts = ['US', 'GB', 'AU', 'CA', undefined].map(it => getBenefitsByCountry(it).length);
  expect(counts).toEqual([3, 3, 4, 4, 4]);
});
