import { AppRegistry } from 'react-native';

import { setup } from './setup';

let Root: ReturnType<typeof setup> | undefined;

// Android may end the view and start another in the same process.
AppRegistry.registerComponent('LumoraMobile', () => (Root ??= setup()));
