import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import type { GroupPointChallengeMember } from '../types';
import { getGPCAvatarInitials } from './names';

interface Options {
  users: GroupPointChallengeMember[];
  size: number;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  maxRowSize?: number;
  /** The last place in a full row tells how many more there are. */
  truncated?: boolean;
  countryCode?: string | null;
}

const BACKGROUNDS = [palette.accessory1, palette.primary, '#EDF9DE', '#B7EDFF'];

const getGPCAvatarBgColor = (position: number) => BACKGROUNDS[position % BACKGROUNDS.length];

export const getGPCAvatarProps = ({
  users,
  size,
  labelStyle,
  style,
  maxRowSize = 4,
  truncated = false,
  countryCode,
}: Options) =>
  users.slice(0, maxRowSize).map(({ consumerUuid, name }, position) => {
    const isRest = truncated && position === maxRowSize - 1;
    const backgroundColor = isRest ? palette.gray90 : getGPCAvatarBgColor(position);
    return {
      id: consumerUuid,
      size,
      labelStyle,
      style: [style, { backgroundColor }],
      label: isRest ? `+${users.length - position}` : getGPCAvatarInitials(name, countryCode),
    };
  });
