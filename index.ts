import 'expo';
// Not every release of the phones' engine has it.
import 'core-js/modules/es.array.to-sorted';
import 'react-native-url-polyfill/auto';
import '#/shell/register';
