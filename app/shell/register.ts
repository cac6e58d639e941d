import { AppRegistry } from 'react-native';

import { setup } from './setup';

AppRegistry.registerComponent('LumoraMobile', setup);
