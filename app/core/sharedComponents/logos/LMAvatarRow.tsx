import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMAvatar, type LMAvatarProps } from './LMAvatar';

interface Props {
  avatars: (LMAvatarProps & { id: string | number })[];
  testID?: string;
}

const OVERLAP = 0.35;

/** Avatars in a row, each laid a little over the one before. */
export const LMAvatarRow = ({ avatars, testID }: Props) => (
  <View style={s.flx_row}>
    {avatars.map(({ id, style, ...avatar }, index) => (
      <LMAvatar
        key={id}
        testID={testID}
        {...avatar}
        style={[index > 0 && { marginLeft: -OVERLAP * avatar.size }, style]}
      />
    ))}
  </View>
);
