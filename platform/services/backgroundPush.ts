import { AppRegistry } from 'react-native';

// Android looks for a task of this name before it starts the app's view. The messages' notices need no work.
AppRegistry.registerHeadlessTask('PushMessageInBackground', () => async () => {});
