/*
 * Compares the list of unbuilt routes with the screen map; they must not overlap.
 */
import { unbuiltRoutes } from '../navigation/unbuiltRoutes';
import { screens } from './screens';

it('counts no route as unbuilt that has its screen', () => {
  expect(unbuiltRoutes.filter(name => name in screens)).toEqual([]);
});
