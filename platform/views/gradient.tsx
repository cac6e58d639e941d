import { LinearGradient as NativeGradient } from 'expo-linear-gradient';

import type { GradientProps } from './gradient.types';

export const LinearGradient = (props: GradientProps) => <NativeGradient {...props} />;
