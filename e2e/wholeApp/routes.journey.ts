import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { builtRoutes, routeName } from '../support/routes';
import { readRows } from '../support/screenTable';

journey('the table of screens has a row for each built route, and for no other', async world => {
  const built = await builtRoutes(await world.openPhone());
  const listed = readRows().map(({ route }) => routeName(route));

  const withoutRow = built.filter(name => !listed.includes(name));
  const notBuilt = listed.filter(name => !built.includes(name));
  assert.deepEqual({ withoutRow, notBuilt }, { withoutRow: [], notBuilt: [] });
});
