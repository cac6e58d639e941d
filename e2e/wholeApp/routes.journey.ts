import assert from 'node:assert/strict';

import { journey } from '../support/journey';
import { routeNames, routeName } from '../support/routes';
import { readRows } from '../support/screenTable';

journey('the table of screens has a row for each route, and for no other', async world => {
  const names = await routeNames(await world.openPhone());
  const listed = readRows().map(({ route }) => routeName(route));

  const withoutRow = names.filter(name => !listed.includes(name));
  const unknown = listed.filter(name => !names.includes(name));
  assert.deepEqual({ withoutRow, unknown }, { withoutRow: [], unknown: [] });
});
