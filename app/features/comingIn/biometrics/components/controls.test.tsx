import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';

import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppAction } from '#/core/state/actions';
import { showAlert } from '#/platform/system/alert';
import { startSagas } from '#/test/sagaStore';
import {
  DISABLE_BIOMETRICS,
  GET_BIOMETRICS_STATUS,
  getBiometricsStatus,
  LOGIN_WITH_BIOMETRICS,
  loginWithBiometrics,
} from '../actions';
import type { BiometryType } from '../types';
import { BiometricsIconButton } from './BiometricsIconButton';
import { BiometricsIconButtonSmall } from './BiometricsIconButtonSmall';
import { BiometricsToggle } from './BiometricsToggle';

jest.mock('#/platform/system/alert');

const show = (
  control: ReactElement,
  status: [isEnabled: boolean, type: BiometryType, isAvailable: boolean],
) => {
  const store = startSagas();
  store.dispatch(getBiometricsStatus.succeeded(...status));
  render(<Provider store={store}>{control}</Provider>);
  return {
    ...store,
    update: (action: AppAction) => {
      act(() => {
        store.dispatch(action);
      });
    },
  };
};

beforeAll(() => setLocale('en-AU'));

test('the login buttons ask for a login, and the large one says why the last one failed', () => {
  const store = show(<BiometricsIconButton originScreen="launch" />, [false, 'FaceID', true]);
  fireEvent.press(screen.getByText('Or log in with Face ID'));
  expect(store.find(LOGIN_WITH_BIOMETRICS.REQUEST)?.payload).toEqual({ originScreen: 'launch' });
  store.update(loginWithBiometrics.failed(new Error('Cancelled')));
  screen.getByText('Cancelled');
  store.update(loginWithBiometrics.request('launch'));
  expect(screen.queryByText('Cancelled')).toBeNull();
});

test('the small login button is absent without a stored login', () => {
  show(<BiometricsIconButtonSmall originScreen="pinCodeLogin" />, [false, 'FaceID', false]);
  expect(screen.toJSON()).toBeNull();
});

test('the switch turns biometric login off at once, and on after the sheet', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const store = show(<BiometricsToggle />, [false, 'FaceID', true]);
  const flip = (value: boolean) =>
    fireEvent(screen.getByTestId('biometricsToggle'), 'valueChange', value);

  flip(true);
  expect(navigate).toHaveBeenCalledWith('biometricsBottomSheet');
  expect(screen.getByTestId('biometricsToggle').props.value).toBe(false);

  store.update(getBiometricsStatus.succeeded(true, 'FaceID', true));
  flip(false);
  expect(store.find(DISABLE_BIOMETRICS.REQUEST)).toBeDefined();
  expect(screen.queryByTestId('biometricsToggle')).toBeNull();
});

test('the switch explains itself on a device without biometrics', () => {
  show(<BiometricsToggle />, [false, 'None', false]);
  screen.getByText('Log in using Touch ID/Face ID');
  fireEvent(screen.getByTestId('biometricsToggle'), 'valueChange', true);
  expect(showAlert).toHaveBeenCalledWith(
    "Couldn't activate Touch ID/Face ID",
    expect.stringContaining('Please check that Touch ID/Face ID is enabled for Lumora'),
  );
});

test('the switch asks anew once the consumer comes back from the system settings', () => {
  const store = show(<BiometricsToggle />, [false, 'None', false]);
  const asked = () => store.actions.filter(({ type }) => type === GET_BIOMETRICS_STATUS.REQUEST);
  const before = asked().length;
  act(() => jest.mocked(AppState).addEventListener.mock.lastCall?.[1]('active'));
  expect(asked()).toHaveLength(before + 1);
});
