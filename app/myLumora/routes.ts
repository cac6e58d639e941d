import { lazyScreen } from '../navigation/lazyScreen';

export const myLumoraScreens = {
  myLumoraScreen: lazyScreen(() =>
    import('./screens/MyLumoraScreen').then(file => file.MyLumoraScreen),
  ),
};
