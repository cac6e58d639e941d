import { marketingMessagesFor } from '#/backend/phonePage/marketingMessages';
import { SEED_PASSWORD } from '#/backend/state/consumers';
import { login, pinCodeLogin, setPinCode, signOut } from '#/features/comingIn/auth/actions';
import { INACTIVITY_LIMIT } from '#/features/comingIn/auth/session/timeLimits';
import { deviceActions } from '#/features/service/device/actions';
import { emitWorldEvent } from '#/platform/device/world.web';
import { marketing } from '#/platform/measuring/marketing';
import * as alert from '#/platform/system/alert';
import { type RunningApp, startApp } from '#/test/startApp';

const COLLECTION = 'productCollectionModal';
const SHEET = 'messagingBottomSheet';

let app: RunningApp;
let showAlert: jest.SpyInstance<void, Parameters<typeof alert.showAlert>>;

beforeEach(async () => {
  showAlert = jest.spyOn(alert, 'showAlert').mockImplementation(() => {});
  marketing.setAutoDisplayPaused(false);
  app = await startApp('jordan');
});

const arrive = (payload: object | undefined, way: 'push' | 'openedPush' = 'push') =>
  emitWorldEvent(way, { data: { type: 'MARKETING_MESSAGE', payload: JSON.stringify(payload) } });

const send = async (...message: Parameters<typeof arrive>) => {
  arrive(...message);
  await app.settle();
};

const offered = (name: string) =>
  marketingMessagesFor(app.consumer, 'https://pictures.example')[`Marketing, ${name}`].payload;

it('opens a message for the app in a sheet, with its picture', async () => {
  await send(offered('in a sheet of the app'));
  expect(app.navigator.current()).toBe(SHEET);
  expect(app.navigator.params()).toEqual({
    message: expect.objectContaining({
      headline: 'Offers for you',
      ctaTitle: 'Have a look',
      heroImage: 'https://pictures.example/pictures/wide/home.svg',
    }),
  });
  expect(showAlert).not.toHaveBeenCalled();
});

it('follows the link of a message that is nothing else', async () => {
  await send(offered('a link alone'));
  expect(app.navigator.screens).toEqual([COLLECTION]);
  expect(showAlert).not.toHaveBeenCalled();
});

it('leaves other messages to their service, and follows the links that it hands over', async () => {
  await send(offered('shown by its service'));
  expect(app.navigator.screens).toEqual([]);
  showAlert.mock.lastCall?.[2]?.[0].onPress?.();
  await app.settle();
  expect(app.navigator.screens).toEqual([COLLECTION]);

  await send(offered('shown by its service'), 'openedPush');
  expect(app.navigator.screens).toEqual([COLLECTION, COLLECTION]);
});

it.each([{}, { headline: 'Spring' }, { headline: 1, bodyContent: [], ctaTitle: {}, ctaLink: 2 }])(
  'shows no sheet of %j',
  async payload => {
    await send({ customPayload: { customDisplay: true, ...payload } });
    expect(app.navigator.screens).toEqual([]);
  },
);

it('leaves messages to their service again after an hour away and a PIN', async () => {
  await app.send(setPinCode('1234'));
  await app.send({ type: deviceActions.APP_DID_ENTER_BACKGROUND });
  jest.setSystemTime(Date.now() + INACTIVITY_LIMIT);
  await app.send({ type: deviceActions.APP_DID_ENTER_FOREGROUND });
  await app.send(pinCodeLogin('1234'));
  await send(offered('shown by its service'));
  expect(showAlert).toHaveBeenCalled();
});

it("keeps a message from the phone's next consumer", async () => {
  const signedOut = app.send(signOut());
  arrive(offered('in a sheet of the app'));
  await signedOut;
  await app.send(login('ontime@mail.test', '', SEED_PASSWORD, 'US'));
  expect(app.navigator.current()).toBe('tabRoot');
});
