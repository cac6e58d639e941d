import type { SwitchProps } from 'react-native';

import { Switch } from '../../../platform/views/switch';
import { palette } from '../../styles/palette';

const TRACK = { true: palette.black, false: palette.lightGray };

export const LMSwitch = (props: Omit<SwitchProps, 'thumbColor' | 'trackColor'>) => (
  <Switch {...props} thumbColor={palette.white} trackColor={TRACK} />
);
