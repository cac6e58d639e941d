import { AppRegistry } from 'react-native';

import { developmentSettings } from './appSettings';
import { listenToFrameControls } from './frameControls';
import { readPhoneChoice } from './worldState';

listenToFrameControls();

AppRegistry.runApplication('LumoraMobile', {
  rootTag: document.getElementById('root'),
  initialProps: { appSettings: developmentSettings(readPhoneChoice()) },
});
