import type { SwitchProps } from 'react-native';

import { palette } from '#/core/styles/palette';
import { Switch } from '#/platform/views/switch';

const TRACK = { true: palette.black, false: palette.lightGray };

export const LMSwitch = (props: Omit<SwitchProps, 'thumbColor' | 'trackColor'>) => (
  <Switch {...props} thumbColor={palette.white} trackColor={TRACK} />
);
