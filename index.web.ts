// `import()` needs this first.
import 'expo';
import './web/device';
import './app/shell/register';
import './web/start';
