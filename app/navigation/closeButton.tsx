import { Pressable } from 'react-native';

import { CloseIconThicker } from '../icons/CloseIconThicker';
import { s } from '../styles/tachyons';
import { navigateUnchecked } from './actions';
import { NavigationService } from './NavigationService';
import type { RouteName, RouteParams } from './routeParams';

const CloseButtonJSX = (onPress: () => void) => (
  <Pressable accessibilityLabel="Close button" accessibilityRole="button" onPress={onPress}>
    <CloseIconThicker style={s.ma3} />
  </Pressable>
);

/** For a header's `headerRight`. */
export const closeButton = (onPress: () => void) => () => CloseButtonJSX(onPress);

/** A close button that leads to one screen, wherever the consumer came from. */
export const returnToScreen = <Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
  callback?: () => void,
) =>
  closeButton(() => {
    callback?.();
    NavigationService.dispatch(navigateUnchecked(name, params));
  });
