import { fireEvent, screen } from '@testing-library/react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import * as loyalty from '#/features/rewards/loyalty/selectors';
import * as filters from '#/features/shopping/ads/filterEvents';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import { ProfileTabTerms } from '../components/ProfileTabTerms';
import { ProfileContainer } from './ProfileContainer';

const CARBON_CARD = 'Offset your CO₂ emissions';

const getRows = () => screen.getAllByRole('button').flatMap(({ props }) => props.testID ?? []);

afterEach(() => jest.restoreAllMocks());

test('without flags it has five rows, under the surname of who has no given names', async () => {
  await setLocale('en-AU');
  const profile = { name: { givenNames: '-', surname: 'sukarno' } };
  showScreen(<ProfileContainer />, {
    before: [{ type: FETCH_CONSUMER_SUCCESS, data: { profile } }],
  });
  expect(getRows()).toEqual([
    'Profile details',
    'Payment methods',
    'Help',
    'Login settings',
    'Log out',
  ]);
  screen.getByText('sukarno');
  screen.getByText('S', { includeHiddenElements: true });
});

const showWithAds = async () => {
  const app = await startApp('jordan', { flagSet: 'older' });
  await app.show(<ProfileContainer />);
  return app;
};

test('an ad takes the place of the carbon card, and its view and click are counted', async () => {
  const log = jest.spyOn(amplitudeClient, 'logEventWithProps');
  const app = await showWithAds();
  expect(screen.queryByText(CARBON_CARD)).toBeNull();
  expect(getRows()).toContain('Carbon offsetting');

  fireEvent.press(screen.getByTestId('simpleBanner'));
  await app.settle();
  expect(log).toHaveBeenCalledWith(
    'ShopDirectory - Store - Click',
    expect.objectContaining({
      context: 'profile-banner',
      adPosition: 'profile_ad_slot1',
      adFormat: 'Skinny Carousel Ad',
      position: 0,
    }),
  );
  expect(app.backEnd.callsOf('count/*/impression')).toHaveLength(1);
  expect(app.backEnd.callsOf('count/*/click')).toHaveLength(1);
  expect(app.navigator.current()).toBe('inAppBrowser');
});

test('where no ad is booked, the carbon card leads to its screen', async () => {
  const app = await startApp('olivia', { flagSet: 'older' });
  await app.show(<ProfileContainer />);
  screen.getByText(CARBON_CARD);
  fireEvent.press(screen.getByText('Show me'));
  expect(app.navigator.current()).toBe('carbonOffsetScreen');
});

test('ads that may not be shown leave their place empty', async () => {
  jest.spyOn(filters, 'filterEvents').mockReturnValue([]);
  await showWithAds();
  expect(screen.queryByText(CARBON_CARD)).toBeNull();
  expect(screen.queryByTestId('simpleBanner')).toBeNull();
});

test.each([
  ['T&Cs', 'termsWebView'],
  ['Nuvra Rewards T&Cs', 'loyaltyTermsWebView'],
  ['Privacy Policy.', 'privacyWebView'],
])('the British small print leads from %s to %s', async (link, route) => {
  const app = await startApp('emma');
  jest.spyOn(loyalty, 'getIsLoyaltyEnabled').mockReturnValue(true);
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  await app.show(<ProfileTabTerms />);
  fireEvent.press(await screen.findByText(link));
  expect(navigate).toHaveBeenLastCalledWith(route);
});
