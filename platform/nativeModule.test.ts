import { DeviceEventEmitter, NativeModules } from 'react-native';

import { onNativeEvent } from './nativeModule';

it("hears no event of the system's, or of another module's, that has the same name", () => {
  const heard = jest.fn();
  for (const name of ['First', 'Second']) {
    NativeModules[name] = { addListener: () => {}, removeListeners: () => {} };
    onNativeEvent(name, 'link', (url: string) => heard(name, url));
  }
  DeviceEventEmitter.emit('link', 'of the system');
  DeviceEventEmitter.emit('Second.link', 'of the second');
  expect(heard.mock.calls).toEqual([['Second', 'of the second']]);
});
