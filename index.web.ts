// `import()` needs this first.
import 'expo';
import '#/web/device';
import '#/shell/register';
import '#/web/start';
