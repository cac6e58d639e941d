import { setFlags } from '#/core/featureFlags/actions';
import { NavigationService, type TopLevelNavigator } from '#/core/navigation/NavigationService';
import { GET_LOYALTY_STATUS_FAILURE } from '#/features/rewards/loyalty/actions';
import { GET_MEMBERSHIP_STATUS_SUCCESS } from '#/features/rewards/membership/actions';
import { MEMBERSHIP_STATUS } from '#/features/rewards/membership/constants';
import { recordedCalls, forgetCalls } from '#/platform/measuring/calls.web';
import { startSagas } from '#/test/sagaStore';
import { ITERABLE_DEEPLINK_OPEN } from './actions';
import { openDeepLink } from './openDeepLink';

const openOn = (route: string) => {
  const opened: string[] = [];
  NavigationService.setTopLevelNavigator({
    dispatch: ({ type, payload }: { type: string; payload: { name: string } }) =>
      opened.push(type === 'NAVIGATE' ? payload.name : `${type} ${payload.name}`),
    isReady: () => true,
    getRootState: () => undefined,
    getCurrentRoute: () => ({ key: route, name: route }),
  } as unknown as TopLevelNavigator);
  return opened;
};

const link = (path: string) => `https://lumora.example${path}`;

it.each([
  ['categoriesMenuRoot', '/categories/shoes', ['categoryScreen']],
  ['builderPage', '/categories/shoes', ['PUSH categoryScreenModal']],
  ['builderPage', '/en-AU/order/1', ['orderMain']],
  ['tabRoot', '/en-AU/payment-methods', ['profile', 'paymentMethods']],
])('on %s the link %s opens %j', (route, path, expected) => {
  startSagas();
  const opened = openOn(route);
  openDeepLink(link(path));
  expect(opened).toEqual(expected);
});

it.each(['tabRoot', 'builderPage'])('on %s opens the help centre, which is no screen', route => {
  const { find } = startSagas();
  const opened = openOn(route);
  openDeepLink(link('/hc/en-au/articles/12'));
  expect(find('ZENDESK_SHOW_HELP_CENTER')).toMatchObject({ articleId: '12' });
  expect(opened).toEqual([]);
});

it('opens a shared offer, and without the status of the rewards the page that asks for it', () => {
  const { dispatch } = startSagas();
  const opened = openOn('tabRoot');
  dispatch(setFlags({ 'loyalty-program-v2': { enabled: true } }));
  openDeepLink(link('/en-AU/loyalty-offer-bottom-sheet?sharedOfferId=3'));
  dispatch({ type: GET_LOYALTY_STATUS_FAILURE, error: new Error('Down') });
  openDeepLink(link('/en-AU/loyalty-offer-bottom-sheet?sharedOfferId=3'));
  expect(opened).toEqual(['loyalty', 'loyaltyOfferBottomSheet', 'loyaltyAvailableOffers']);
});

it('opens nothing that is switched off, and counts it as failed', () => {
  const { dispatch } = startSagas();
  const opened = openOn('tabRoot');
  const open = () => {
    forgetCalls();
    openDeepLink(link('/en-AU/refer'), undefined, ITERABLE_DEEPLINK_OPEN, { source: 'push' });
    return recordedCalls('productAnalytics').find(({ operation }) => operation === 'logEvent')
      ?.details;
  };
  expect(open()).toEqual([
    ITERABLE_DEEPLINK_OPEN,
    expect.objectContaining({ source: 'push', success: false, nextRoute: 'referral' }),
  ]);
  expect(opened).toEqual([]);
  dispatch(setFlags({ 'refer-a-friend': { enabled: true } }));
  expect(open()?.[1]).toMatchObject({ success: true });
  expect(opened).toEqual(['referral']);
});

it('tells who may not join the membership so, but only where there is one', () => {
  const { dispatch } = startSagas();
  const opened = openOn('tabRoot');
  dispatch({
    type: GET_MEMBERSHIP_STATUS_SUCCESS,
    data: { status: MEMBERSHIP_STATUS.INELIGIBLE },
  });
  openDeepLink(link('/en-NZ/membership-signup'));
  expect(opened).toEqual([]);
  dispatch(setFlags({ 'membership-enabled': { enabled: true } }));
  openDeepLink(link('/en-US/membership-signup'));
  expect(opened).toEqual(['membershipIneligibleScreen']);
});
