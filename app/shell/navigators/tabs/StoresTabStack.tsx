import { createStackNavigator } from '@react-navigation/stack';

import { t } from '#/core/i18n/I18n';
import { headerConfig } from '#/core/navigation/headerConfig';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import {
  fadeModal,
  type RouteOptions,
  slide,
  termsTransitionSpec,
  whiteCard,
} from '#/core/navigation/presets';
import type { RouteName } from '#/core/navigation/routeParams';
import { PageTitle } from '#/features/shopping/content/components/PageTitle';
import { getStoreModals } from '../modal/getStoreModals';
import { ScreenLayout } from '../ScreenLayout';
import { getScreen } from '../screens';
import { StoreStackWithErrorBoundaries } from './StoreStackWithErrorBoundaries';

const Stack = createStackNavigator();

const shopHeader = (props: ScreenProps) => ({
  ...headerConfig({ ...props, backTitle: t('tabBar.shop') }),
  headerShown: true,
});

/** The link that opened the page may name where "back" leads. */
const linkedHeader = (props: ScreenProps) => {
  const { backTitle }: { backTitle?: string } = props.route.params ?? {};
  return backTitle ? { ...headerConfig(props), headerShown: true } : shopHeader(props);
};

const shopList: RouteOptions = props => ({ ...slide, ...shopHeader(props), cardStyle: whiteCard });

const bare: RouteOptions = { ...slide, headerShown: false };

/** The first one is the stack's start. */
const routes = {
  storesNavigator: {},
  categoryScreen: bare,
  productCollectionModal: props => ({
    ...slide,
    ...linkedHeader(props),
    presentation: 'modal',
  }),
  builderPage: props => ({
    ...slide,
    ...linkedHeader(props),
    transitionSpec: termsTransitionSpec,
    headerTitle: PageTitle,
  }),
  productCollectionListModal: shopList,
  shopModalStack: bare,
  storefronts: bare,
  favorites: shopList,
  favoriteProductWishlistDetail: bare,
} satisfies Partial<Record<RouteName, RouteOptions>>;

const names = Object.keys(routes) as (keyof typeof routes)[];

const getContent = (name: keyof typeof routes) => {
  if (name === 'storesNavigator') return () => StoreStackWithErrorBoundaries;
  return name === 'shopModalStack' ? getStoreModals : getScreen(name);
};

export const StoresTabStack = () => (
  <Stack.Navigator
    screenLayout={ScreenLayout}
    screenOptions={{ ...fadeModal, presentation: 'card', cardStyle: whiteCard }}
  >
    {names.map(name => (
      <Stack.Screen key={name} name={name} getComponent={getContent(name)} options={routes[name]} />
    ))}
  </Stack.Navigator>
);
