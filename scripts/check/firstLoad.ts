/** Holds the exported app to two bars of the bench that a busy machine can't move. */
import { openWorld } from '#/e2e/support/world';
import { holdFirstLoad } from '../bench/firstLoad';

void openWorld().then(world => holdFirstLoad(world).finally(() => world.close()));
