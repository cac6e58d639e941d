import { inbox } from './inbox';
import { login } from './login';
import { shell } from './shell';
import type { FeatureSets } from './types';

/** One line a feature. Flags that fake a success or skip a check belong in none of them. */
export const features: FeatureSets[] = [
  // The ground
  shell,
  login,
  inbox,
];
