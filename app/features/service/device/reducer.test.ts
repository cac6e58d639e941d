import { action, NO_ACTION } from '#/core/state/actions';
import { connectionStatusChange, updateDeviceContactless } from './actions';
import { device } from './reducer';

test.each([
  [
    { isConnected: false, type: 'none', details: null },
    { isConnected: '', type: 'none', isConnectionExpensive: '', strength: '' },
  ],
  [
    {
      isConnected: true,
      type: 'wifi',
      details: { isConnectionExpensive: false, ssid: 'Home', strength: 0 },
    },
    { isConnected: true, type: 'wifi', isConnectionExpensive: 'false', ssid: 'Home', strength: '' },
  ],
  [
    {
      isConnected: true,
      type: 'cellular',
      details: { cellularGeneration: '4g', carrier: 'Tel', strength: 3 },
    },
    { type: 'cellular', carrier: 'Tel', strength: '4g', ipAddress: '' },
  ],
])('describes the connection %j', (record, connection) => {
  expect(device(undefined, connectionStatusChange(record)).connection).toMatchObject(connection);
});

test('an update of one value leaves the others alone', () => {
  const contactless = {
    isDeviceContactlessCompatible: true,
    isAndroidDeviceContactlessEnabled: false,
  };
  const state = device(undefined, updateDeviceContactless(contactless));
  expect(state).toEqual({ ...device(undefined, action(NO_ACTION)), ...contactless });
});
