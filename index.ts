import '#/platform/device/toSorted';
import 'expo';
import 'react-native-url-polyfill/auto';
import '#/platform/services/backgroundPush';
import '#/shell/register';
