import '#/platform/device/toSorted';
import 'expo';
import 'react-native-url-polyfill/auto';
import '#/platform/services/backgroundPush';
import '#/platform/system/earlyLink';
import '#/shell/register';
