import { Animated } from 'react-native';

/** The grid that was shown last writes them, and the filter bar follows them. */
export const storeGridScrollY = new Animated.Value(0);
export const storeGridScrollYVelocity = new Animated.Value(0);
