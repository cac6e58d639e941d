/** What `index.ts` starts on a device, with the routes open to who looks in from outside. */
import '#/index';
import { offerRoutes } from '#/web/openRoute';

offerRoutes();
