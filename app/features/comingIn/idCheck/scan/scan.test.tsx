import { act, fireEvent, screen } from '@testing-library/react-native';

import * as documentCapture from '#/platform/security/documentCapture.web';
import { pressHardwareBack } from '#/platform/system/backHandler.web';
import { type RunningApp, startApp } from '#/test/startApp';
import { finishIdCheckWorkflow, startIdCheckWorkflow } from '../actions';
import { getCurrentWorkflow, getSdkToken } from '../selectors';
import { BiometricContainer } from './BiometricContainer';
import { BiometricContainerV2 } from './BiometricContainerV2';
import { DocTypeContainer } from './DocTypeContainer';

const APPLICANTS = 'POST biometric/applicants';
const CHECKS = 'POST biometric/checks';

const GENERATIONS = [
  { flagSet: 'older', Screen: BiometricContainer, scan: 'Scan ID', waiting: 'Almost set!' },
  { flagSet: 'newest', Screen: BiometricContainerV2, scan: 'Choose your ID', waiting: /got it/ },
] as const;

let app: RunningApp;
const capture = jest.spyOn(documentCapture, 'start');
beforeEach(() => capture.mockReset().mockResolvedValue());

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await app.settle();
};
const buttons = () =>
  screen.queryAllByRole('button').filter(({ props }) => !props.accessibilityLabel);

describe.each(GENERATIONS)('$flagSet', ({ flagSet, Screen, scan, waiting }) => {
  const open = async (consumer: string) => {
    app = await startApp(consumer, { flagSet });
    await app.show(
      <>
        <Screen />
        <DocTypeContainer />
      </>,
    );
  };

  test('a scan that was left can be made again, and a failed submit is sent again unscanned', async () => {
    await open('retry-gb');
    await press(scan);
    expect(app.navigator.current()).toMatch(/^docTypeContainer/);
    const { sdkToken, applicantId } = app.getState().idCheck;

    capture.mockRejectedValueOnce(new Error('Left'));
    await press('Passport');
    expect(app.backEnd.callsOf(CHECKS)).toEqual([]);

    fireEvent.press(screen.getByText("Driver's licence"));
    await press("Driver's licence");
    expect(capture).toHaveBeenCalledTimes(2);
    expect(capture).toHaveBeenLastCalledWith({
      sdkToken,
      flowSteps: {
        welcome: false,
        captureDocument: { docType: 'DRIVING_LICENCE', countryCode: 'GBR' },
      },
    });
    expect(app.navigator.current()).toMatch(/^biometricContainer/);

    await press('Retry');
    expect(screen.getByText(waiting)).toBeTruthy();
    expect(app.backEnd.callsOf(CHECKS).map(({ body }) => body)).toEqual([
      { applicantId },
      { applicantId },
    ]);

    app.navigator.screens.length = 0;
    fireEvent.press(screen.getByText('Continue'));
    await press('Continue');
    expect(app.navigator.screens).toEqual(['back']);
    expect(getCurrentWorkflow(app.getState())).toBeNull();
  });

  test('a submit that keeps failing can be skipped', async () => {
    await open('check-gb');
    app.backEnd.fail(CHECKS, '500');
    await press(scan);
    await press('Passport');
    await press('Retry');
    fireEvent.press(screen.getByText(/^Skip/));
    expect(getCurrentWorkflow(app.getState())).toBeNull();
  });

  test('a token that never comes frees the button again', async () => {
    await open('check-gb');
    app.backEnd.fail(APPLICANTS, 'no answer');
    await press(scan);
    expect(screen.getByRole('button', { name: scan })).toBeDisabled();
    await app.waitOut();
    expect(screen.getByRole('button', { name: scan })).toBeEnabled();
    expect(app.navigator.screens).toEqual([]);
  });

  test('a chooser that is left drops its token', async () => {
    await open('check-gb');
    await press(scan);
    screen.unmount();
    expect(getSdkToken(app.getState())).toBeNull();
  });
});

test.each([
  [0, true, 1, /recently introduced/, ['Scan ID', 'Update Details']],
  [0, false, 1, /submit one additional/, ['Submit Documents', 'Update Details']],
  [0, true, 2, /by scanning/, ['Scan ID']],
  [0, false, 2, 'Verify your identity', ['Submit Documents']],
  [1, true, 2, /additional form of ID/, ['Choose your ID']],
  [1, false, 1, /verify one ID/, ['Update details']],
  [1, false, 2, /verify one ID/, []],
])(
  'generation %i, scan open %s, %i profile checks',
  async (generation, isOpen, checks, text, offered) => {
    const { flagSet, Screen } = GENERATIONS[generation];
    app = await startApp('check-gb', { flagSet });
    app.backEnd.answers['GET consumers/identities'] = {
      identityCheckStatus: 'NOT_VERIFIED',
      identityDocuments: Array.from({ length: checks }, () => ({
        type: 'PROFILE',
        status: 'REJECTED',
      })),
      biometricCheckEnabled: isOpen,
      biometricCheckProgress: 'NOT_STARTED',
    };
    await app.send(finishIdCheckWorkflow(), startIdCheckWorkflow('PROFILE'));
    await app.show(<Screen />);
    expect(screen.getByText(text)).toBeTruthy();
    expect(buttons()).toHaveLength(offered.length);
    for (const name of offered) screen.getByRole('button', { name });
  },
);

test('the back button leaves the details, not the check', async () => {
  app = await startApp('check-gb');
  await app.show(<BiometricContainerV2 />);
  await press('Update details');
  expect(screen.queryByRole('button', { name: 'Choose your ID' })).toBeNull();
  act(() => expect(pressHardwareBack()).toBe(true));
  expect(screen.getByRole('button', { name: 'Choose your ID' })).toBeTruthy();
  expect(pressHardwareBack()).toBe(false);
});

test('the flag takes a document off the chooser', async () => {
  const flags = { 'disabled-doc-type': { gbDisabledDocList: ['driversLicense'] } };
  app = await startApp('check-gb', { flags });
  await app.show(<DocTypeContainer />);
  expect(screen.getByText('Passport')).toBeTruthy();
  expect(buttons()).toHaveLength(1);
});
