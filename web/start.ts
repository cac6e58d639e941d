import { AppRegistry } from 'react-native';

import { developmentSettings } from './appSettings';
import { listenToFrameControls } from './frameControls';
import { readPhoneChoice } from './worldState';

// The exported page is served by the back-end itself; the development server is another origin.
const backEnd = __DEV__ ? `http://${window.location.hostname}:4567/` : `${window.location.origin}/`;

listenToFrameControls();

const startApp = () =>
  AppRegistry.runApplication('LumoraMobile', {
    rootTag: document.getElementById('root'),
    initialProps: { appSettings: developmentSettings(readPhoneChoice(), backEnd) },
  });

// Exported pages leave the gallery out: what it shares with screens would join their first load.
if (__DEV__ && new URLSearchParams(window.location.search).has('gallery')) {
  void import('./gallery/openGallery').then(({ openGallery }) => openGallery());
} else {
  startApp();
}
