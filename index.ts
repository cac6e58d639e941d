import 'expo';
import 'react-native-url-polyfill/auto';
import './app/shell/register';
