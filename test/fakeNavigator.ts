import { NavigationService, type TopLevelNavigator } from '../app/navigation/NavigationService';

interface Route {
  name: string;
  params?: { screen?: string };
  state?: State;
}

interface State {
  index?: number;
  routes: Route[];
}

interface Payload extends Route, State {}

const deepest = ({ routes, index = routes.length - 1 }: State): Route => {
  const route = routes[index];
  return route.state ? deepest(route.state) : route;
};

/** Stands in for the navigation container. `screens` lists where the app was sent; "back" for a step back. */
export const fakeNavigator = () => {
  const screens: string[] = [];
  let tree = 'Main';
  const dispatch = ({ type, payload }: { type: string; payload?: Payload }) => {
    if (type === 'GO_BACK') screens.push('back');
    else if (type === 'RESET') {
      const [{ name }] = payload!.routes;
      if (['Main', 'Guest'].includes(name)) tree = name;
      screens.push(deepest(payload!).name);
    } else screens.push(payload!.params?.screen ?? payload!.name);
  };
  const getRootState = () => ({
    index: 0,
    routes: [{ name: tree, state: { index: 0, routes: [{ name: screens.at(-1) ?? 'appLoad' }] } }],
  });
  NavigationService.setTopLevelNavigator({
    dispatch,
    getRootState,
  } as unknown as TopLevelNavigator);
  return { screens, current: () => screens.at(-1) };
};
