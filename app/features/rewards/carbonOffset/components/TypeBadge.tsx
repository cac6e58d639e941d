import { View } from 'react-native';

import { LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { s } from '#/core/styles/tachyons';

/** Over the top left of a project's photo. */
export const TypeBadge = ({ type }: { type: string }) =>
  type ? (
    <View pointerEvents="none" style={[s.absolute, s.top_2, s.left_2]}>
      <LMCardBadge isStoreCardV1 text={type} />
    </View>
  ) : null;
