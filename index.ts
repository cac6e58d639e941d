import '#/platform/device/toSorted';
import 'expo';
import 'react-native-url-polyfill/auto';
import '#/platform/services/backgroundPush';
import '#/platform/system/earlyLink';
import '#/shell/register';

// An `import` would stay in the stores' builds.
if (__DEV__) require('#/web/bareFrame');
