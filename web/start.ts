import { AppRegistry } from 'react-native';

import { readPhoneChoice } from '#/platform/device/phoneChoice.web';
import { developmentSettings } from './appSettings';
import { listenToDrags } from './dragToScroll';
import { listenToFrameControls } from './frameControls';
import { hideEmptyHeadings } from './hideEmptyHeadings';
import { keepFieldFocused } from './keepFieldFocused';
import { listenToKeys } from './keyboard';
import { offerRoutes } from './openRoute';
import { showSystemBars } from './systemBars';

const address = new URLSearchParams(window.location.search);

// The exported page is served by the back-end itself; the development server is another origin.
const backEnd = __DEV__
  ? (address.get('backEnd') ?? `http://${window.location.hostname}:4567/`)
  : `${window.location.origin}/`;

listenToFrameControls(backEnd);
listenToDrags();
listenToKeys();
keepFieldFocused();
hideEmptyHeadings();
offerRoutes();
// As on a phone: a mouse that moves a little in a click would mark text, and press nothing. Safari knows only this name.
document.body.style.webkitUserSelect = 'none';

const startApp = () => {
  const rootTag = document.getElementById('root')!;
  // A screen that slides in would widen the page, and a touch browser would zoom out to show it.
  rootTag.style.overflow = 'clip';
  showSystemBars();
  AppRegistry.runApplication('LumoraMobile', {
    rootTag,
    initialProps: { appSettings: developmentSettings(readPhoneChoice(), backEnd) },
  });
};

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
