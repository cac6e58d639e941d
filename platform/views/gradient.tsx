import { LinearGradient as NativeGradient } from 'expo-linear-gradient';

import type { GradientProps } from './gradientTypes';

export const LinearGradient = (props: GradientProps) => <NativeGradient {...props} />;
