import { Animated, FlatList } from 'react-native';

import { isWeb } from '#/core/helpers/platform';

/** A browser has no native driver to attach, and its `Animated.FlatList` holds the screen back for a script of its own. */
export const AnimatedFlatList = isWeb
  ? (FlatList as unknown as typeof Animated.FlatList)
  : Animated.FlatList;
