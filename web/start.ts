import { AppRegistry } from 'react-native';

import { developmentSettings } from './appSettings';
import { listenToFrameControls } from './frameControls';
import { readPhoneChoice } from './worldState';

// The exported page is served by the back-end itself; the development server is another origin.
const backEnd = __DEV__ ? `http://${window.location.hostname}:4567/` : `${window.location.origin}/`;

listenToFrameControls();

AppRegistry.runApplication('LumoraMobile', {
  rootTag: document.getElementById('root'),
  initialProps: { appSettings: developmentSettings(readPhoneChoice(), backEnd) },
});
