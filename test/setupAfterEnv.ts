import { setUpTests } from 'react-native-reanimated';

import { setSettings } from '../app/config/settings';
import { developmentSettings } from '../web/appSettings';

setUpTests();
setSettings(developmentSettings({ brand: 'Lumora', region: 'NORTH_AMERICA' }, 'http://localhost/'));
