import { fireEvent, screen } from '@testing-library/react-native';

import { attribution } from '#/platform/measuring/attribution';
import * as clipboard from '#/platform/system/clipboard';
import * as share from '#/platform/system/share';
import { reply } from '#/test/fakeBackEnd';
import { startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import { ReferralContainerV2 } from './screens/ReferralContainerV2';

jest.mock('#/core/sharedComponents/text/LMHtmlText', () => ({ LMHtmlText: () => null }));

const CODE = 'GET promo/referral/code';
const SHARED = 'Referral Share Tray Clicked';

test('the code shows in capitals, and is copied and shared as it came', async () => {
  const copy = jest.spyOn(clipboard, 'copyText').mockResolvedValue();
  const open = jest
    .spyOn(share, 'openShareSheet')
    .mockResolvedValueOnce({ success: true, channel: 'mail' })
    .mockResolvedValueOnce({ success: false });
  const app = await startApp('emma');
  app.backEnd.answers[CODE] = { response: { referralCode: 'emma 1&2' } };
  await app.show(<ReferralContainerV2 source="app account" />);
  fireEvent.press(screen.getByText('EMMA 1&2'));
  await app.settle();
  expect(copy).toHaveBeenCalledWith('emma 1&2');
  expect(screen.getByText('Code copied!')).toBeOnTheScreen();

  for (const outcome of ['Success', 'Failure']) {
    const button = screen.getByText('Share');
    fireEvent.press(button);
    fireEvent.press(button);
    await app.settle();
    expect(eventsNamed(`${SHARED} ${outcome}`)).toMatchObject([{ source: 'app account' }]);
  }
  expect(open).toHaveBeenCalledTimes(2);
  expect(open).toHaveBeenLastCalledWith({
    title: 'Get £10 off your first Varnel purchase.',
    subject: 'Get £10 off your first Varnel purchase.',
    message: expect.stringMatching(
      /my code emma 1&2 .*£10 off .* purchase of £50\..* unregulated credit\. .*\/en-GB\/refer-terms\)/,
    ),
    url: 'https://varnel.example/en-GB/promo-wallet?code=emma%201%262',
  });
});

test('a link that cannot be made is told of', async () => {
  jest.spyOn(attribution, 'createShortUrl').mockRejectedValueOnce(new Error('offline'));
  const app = await startApp('emma');
  await app.show(<ReferralContainerV2 />);
  fireEvent.press(screen.getByText('Share'));
  await app.settle();
  expect(JSON.stringify(app.getState().toast)).toContain("couldn't process your request");
});

test('a code that fails is asked for once more by each press, and by the next visit', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail(CODE, '500');
  await app.show(<ReferralContainerV2 />);
  expect(screen.getByText('Something went wrong.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(app.backEnd.callsOf(CODE)).toHaveLength(2);

  screen.unmount();
  app.backEnd.mend();
  await app.show(<ReferralContainerV2 />);
  expect(screen.getByText('JORDAN103')).toBeOnTheScreen();
  screen.unmount();
  await app.show(<ReferralContainerV2 />);
  expect(screen.getByText('JORDAN103')).toBeOnTheScreen();
  expect(app.backEnd.callsOf(CODE)).toHaveLength(3);
  expect(eventsNamed('Viewed Profile Referral Page')[0]).toEqual({ source: 'unknown' });
});

test('a code that fails after the page was left is asked for by the next visit', async () => {
  const app = await startApp('jordan');
  app.backEnd.answers[CODE] = reply(500);
  const release = app.backEnd.hold(CODE);
  await app.show(<ReferralContainerV2 />);
  screen.unmount();
  release();
  await app.settle();
  expect(app.getState().referral.errorMessage).toBe('Something went wrong.');

  delete app.backEnd.answers[CODE];
  await app.show(<ReferralContainerV2 />);
  expect(screen.getByText('JORDAN103')).toBeOnTheScreen();
});
