import { startApp } from '#/test/startApp';
import * as actions from './actions';

const newAddress = actions.createNewConsumerDeliveryAddress({
  name: 'Nan',
  phoneNumber: '4155550111',
  preferred: false,
  address: { line1: '1 Weir Road', suburb: 'Reno', state: 'NV', postcode: '89501' },
});

test.each([
  [
    'jordan',
    'POST shipping-addresses',
    newAddress,
    actions.CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
  ],
  [
    'jordan',
    'DELETE shipping-addresses/2',
    actions.deleteConsumerDeliveryAddress(2),
    actions.DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS,
  ],
  [
    'jordan',
    'PUT shipping-addresses/2/preferred',
    actions.updateConsumerDeliveryPreferred(2),
    actions.UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCESS,
  ],
  [
    'first',
    'PUT deactivate',
    actions.deactivateConsumer('A break'),
    actions.DEACTIVATE_CONSUMER_SUCCESS,
  ],
  ['paused', 'PUT reactivate', actions.reactivateConsumer(), actions.REACTIVATE_CONSUMER_SUCCESS],
])('%s, %s: made where only the answer was lost', async (name, call, change, success) => {
  const app = await startApp(name);
  app.backEnd.fail(call, '500');
  await app.send(change);
  expect(app.find(success)).toBeUndefined();
  app.backEnd.fail(call, 'lost after accepted');
  await app.send(change);
  expect(app.find(success)).toBeDefined();
});
