import { NavigationService, type TopLevelNavigator } from '#/core/navigation/NavigationService';
import * as backHandler from '#/platform/system/backHandler';
import { startSagas } from '#/test/sagaStore';
import { handleBack } from './handleBack';
import { routes } from './routes';

const openOn = (route: string, below: string[] = []) => {
  const dispatch = jest.fn();
  const routes = [...below, route].map(name => ({ name, key: name }));
  NavigationService.setTopLevelNavigator({
    dispatch,
    isReady: () => true,
    canGoBack: () => below.length > 0,
    getRootState: () => ({ index: below.length, routes }),
  } as unknown as TopLevelNavigator);
  return dispatch;
};

const goBack = expect.objectContaining({ type: 'GO_BACK' });

it.each(['creditLoading', 'registrationContainer'])('does not leave %s', route => {
  startSagas();
  const navigate = openOn(route, ['launch']);
  expect(handleBack()).toBe(true);
  expect(navigate).not.toHaveBeenCalled();
});

it('ends a prompt after the login in place of leaving its screen', () => {
  const { find } = startSagas();
  const navigate = openOn('pinCodePrompt', ['launch']);
  expect(handleBack()).toBe(true);
  expect(find('POST_AUTH_NEXT')).toBeDefined();
  expect(navigate).not.toHaveBeenCalled();
});

it.each(['lumoraCardTutorial', 'lumoraCardAddToWallet'])(
  '%s: ends the loading of the card tab, then goes back',
  route => {
    const { find } = startSagas();
    const navigate = openOn(route, ['tabRoot']);
    expect(handleBack()).toBe(true);
    expect(find('LOAD_LUMORA_CARD_TAB_DONE')).toBeDefined();
    expect(navigate).toHaveBeenCalledWith(goBack);
  },
);

it('leaves the app from the PIN, which is there at the return', () => {
  startSagas();
  const leave = jest.spyOn(backHandler, 'leaveApp').mockReturnValue();
  const navigate = openOn('pinCodeLogin', ['launch']);
  expect(handleBack()).toBe(true);
  expect(leave).toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
  // A swipe on an iPhone would close the PIN for good.
  expect(routes.pinCodeLogin.mainOptions).toMatchObject({ gestureEnabled: false });
});

it('goes back one screen, and leaves the app from the last one', () => {
  startSagas();
  expect([openOn('profile', ['tabRoot']), handleBack()][0]).toHaveBeenCalledWith(goBack);
  openOn('tabRoot');
  expect(handleBack()).toBe(false);
});
