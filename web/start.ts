import { AppRegistry } from 'react-native';

import { developmentSettings } from './appSettings';
import { listenToDrags } from './dragToScroll';
import { listenToFrameControls } from './frameControls';
import { readPhoneChoice } from './worldState';

// The exported page is served by the back-end itself; the development server is another origin.
const backEnd = __DEV__ ? `http://${window.location.hostname}:4567/` : `${window.location.origin}/`;

listenToFrameControls();
listenToDrags();

const startApp = () =>
  AppRegistry.runApplication('LumoraMobile', {
    rootTag: document.getElementById('root'),
    initialProps: { appSettings: developmentSettings(readPhoneChoice(), backEnd) },
  });

// Exported pages leave the gallery out: what it shares with screens would join their first load.
const address = new URLSearchParams(window.location.search);
if (__DEV__ && address.has('gallery')) {
  void import('./gallery/openGallery').then(({ openGallery }) => openGallery());
} else if (__DEV__ && address.has('fontScale')) {
  void import('./gallery/scaleFonts').then(({ scaleFonts }) => {
    scaleFonts(Number(address.get('fontScale')));
    startApp();
  });
} else {
  startApp();
}
