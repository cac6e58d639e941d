import '#/platform/device/toSorted';
import 'expo';
import 'react-native-url-polyfill/auto';
import '#/shell/register';
