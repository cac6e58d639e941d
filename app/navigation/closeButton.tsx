import { Pressable } from 'react-native';

import { CloseIconThicker } from '../icons/CloseIconThicker';
import { s } from '../styles/tachyons';
import { navigate } from './actions';
import type { ScreenProps } from './lazyScreen';
import type { RouteName } from './routeParams';

export const CloseButtonJSX = (onPress: () => void) => (
  <Pressable accessibilityLabel="Close button" accessibilityRole="button" onPress={onPress}>
    <CloseIconThicker style={s.ma3} />
  </Pressable>
);

/** For a header's `headerRight`. */
export const closeButton = (onPress: () => void) => () => CloseButtonJSX(onPress);

/** A close button that leads to one screen, wherever the consumer came from. */
export const returnToScreen = (
  navigation: ScreenProps['navigation'],
  name: RouteName,
  params: object | undefined,
  callback?: () => void,
) =>
  closeButton(() => {
    callback?.();
    navigation.dispatch(navigate(name, params));
  });
