import { deleteInboxMessages, fetchInboxMessages } from '#/features/account/inbox/actions';
import { getInboxMessages } from '#/features/account/inbox/selectors';
import { type RunningApp, startApp } from '#/test/startApp';
import * as actions from './actions';
import { getInboxOptin } from './selectors';

const ADDRESSES = 'GET consumers/shipping-addresses';
const deleteSpareAddress = async (app: RunningApp) => {
  const spare = app.getState().consumer.deliveryAddresses?.find(({ preferred }) => !preferred);
  await app.send(actions.deleteConsumerDeliveryAddress(spare?.id ?? ''));
};
const switchInboxOff = (app: RunningApp) =>
  app.send({ type: actions.UPDATE_CONSUMER_INBOX_TOGGLE, optIn: false } as { type: string });

test.each([
  {
    name: 'a deleted address',
    route: ADDRESSES,
    load: actions.fetchConsumerDeliveryAddresses(),
    change: deleteSpareAddress,
    read: (app: RunningApp) => app.getState().consumer.deliveryAddresses?.length,
    expected: 1,
  },
  {
    name: 'a notice that was switched off',
    route: 'GET inbox/preference',
    load: actions.fetchConsumerInboxAction(),
    change: switchInboxOff,
    read: (app: RunningApp) => getInboxOptin(app.getState()),
    expected: false,
  },
  {
    name: 'a deleted message',
    route: 'GET inbox/messages',
    load: fetchInboxMessages(0, false),
    change: (app: RunningApp) => app.send(deleteInboxMessages(['offers'])),
    read: (app: RunningApp) => getInboxMessages(app.getState()).some(({ id }) => id === 'offers'),
    expected: false,
  },
])("an old answer doesn't bring back $name", async ({ route, load, change, read, expected }) => {
  const app = await startApp('jordan');
  await app.send(load);
  expect(read(app)).not.toBe(expected);
  const release = app.backEnd.delay(route);
  await app.send(load);
  await change(app);
  release();
  await app.settle();
  expect(read(app)).toBe(expected);
});
