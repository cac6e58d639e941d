import { fireEvent, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { NavigationService } from '#/core/navigation/NavigationService';
import { setCountryCode } from '#/core/requests/context';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { showAlert } from '#/platform/system/alert';
import { copyText } from '#/platform/system/clipboard';
import { showScreen } from '#/test/showScreen';
import { startOnboardingPrivacyRoutine } from '../actions';
import { LaunchContainer } from './LaunchContainer';
import { OnboardingContainer } from './OnboardingContainer';
import { PrivacyPromptScreen } from './PrivacyPromptScreen';

jest.mock('#/platform/system/alert');
jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));
jest.mock('#/platform/system/clipboard', () => ({ copyText: jest.fn(async () => {}) }));

const WIDTH = 390;

beforeAll(() => setLocale('en-GB'));

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

test('the logo shows the device ids from the eleventh press on, again after a copy', () => {
  showScreen(<LaunchContainer />, { before: [{ type: 'auth/NO_STORED_CREDENTIAL' }] });
  for (let count = 0; count < 10; count++) press('Lumora');
  expect(showAlert).not.toHaveBeenCalled();
  press('Lumora');
  press('Lumora');
  expect(showAlert).toHaveBeenCalledTimes(1);

  const [, message, buttons = []] = jest.mocked(showAlert).mock.calls[0];
  buttons.find(({ text }) => text === 'Copy Device ID')?.onPress?.();
  expect(message).toBe(`Consumer UUID: \nDevice ID: ${jest.mocked(copyText).mock.calls[0][0]}`);
  press('Lumora');
  expect(showAlert).toHaveBeenCalledTimes(2);
});

describe('the carousel', () => {
  const swipeTo = (page: number) => {
    const nativeEvent = {
      contentOffset: { x: page * WIDTH - 0.5, y: 0 },
      contentSize: { width: 4 * WIDTH, height: 400 },
      layoutMeasurement: { width: WIDTH, height: 400 },
    };
    const pager = screen.getByTestId('onboardingPager');
    fireEvent.scroll(pager, { nativeEvent });
    fireEvent(pager, 'momentumScrollEnd', { nativeEvent });
    const { details } = recordedCalls('productAnalytics').at(-1)!;
    return (details[1] as { onboardingPage: string }).onboardingPage;
  };
  const isEligibilityShown = () => screen.queryByText(/eligibility criteria/) !== null;

  test('tells British visitors of the terms on its first and last page', () => {
    setCountryCode('GB');
    showScreen(<OnboardingContainer />);
    expect(isEligibilityShown()).toBe(true);
    expect(swipeTo(1)).toBe('Shop to brands');
    expect(isEligibilityShown()).toBe(false);
    expect(swipeTo(3)).toBe('Create an Account');
    expect(isEligibilityShown()).toBe(true);
  });

  test('leaves the favourites out where they are hidden', () => {
    showScreen(<OnboardingContainer />, { flags: ['hide-favorites-icon'] });
    expect(swipeTo(2)).toBe('Create an Account');
  });
});

test('the privacy prompt is answered once', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const store = showScreen(<PrivacyPromptScreen />);
  fireEvent.press(screen.getByText('Customise'));
  expect(navigate).toHaveBeenCalledWith('privacySettings', { showSavePreferences: true });
  fireEvent.press(screen.getByText('Allow all'));
  fireEvent.press(screen.getByText('Allow all'));
  expect(
    store.actions.filter(({ type }) => type === startOnboardingPrivacyRoutine.SUCCESS),
  ).toHaveLength(1);
});

test('who wants an account gets the sign-up that is switched on', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  showScreen(<LaunchContainer />, {
    flags: ['registration-redesign-v1', 'flex', 'remove-onboarding'],
    before: [{ type: 'auth/NO_STORED_CREDENTIAL' }],
  });
  expect(screen.queryByText('Always interest-free.')).toBeNull();
  expect(screen.queryByLabelText('Help')).toBeNull();
  fireEvent.press(screen.getByTestId('register'));
  expect(navigate).toHaveBeenCalledWith('launch', {
    screen: 'register',
    params: { registrationRedesignEnabled: true },
  });
});
