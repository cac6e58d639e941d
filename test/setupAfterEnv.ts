// The library's index would load the renderer for tests that draw nothing.
import { configure } from '@testing-library/react-native/build/config';
// Sets the animation frames up. The animation library itself is slow to load, and few tests draw with it.
import 'react-native-worklets';

import { setSettings } from '#/core/config/settings';
import { developmentSettings } from '#/web/appSettings';

// `waitFor` and `findBy…` count real time, of which a busy machine needs more than their one second.
configure({ asyncUtilTimeout: 30_000 });
setSettings(developmentSettings({ brand: 'Lumora', region: 'NORTH_AMERICA' }, 'http://localhost/'));
