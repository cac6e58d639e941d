import 'expo';
import './app/shell/register';
import { AppRegistry } from 'react-native';
AppRegistry.runApplication('LumoraMobile', {
  rootTag: document.getElementById('root'),
  initialProps: { appSettings: {} },
});
