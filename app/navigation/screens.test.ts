/*
 * Guards against a route name standing in both the unbuilt list and the screen table.
 */
import { screens } from './screens';
import { unbuiltRoutes } from './unbuiltRoutes';

it('counts no route as unbuilt that has its screen', () => {
  expect(unbuiltRoutes.filter(name => name in screens)).toEqual([]);
});
