import { Pressable } from 'react-native';

import { t } from '../i18n/I18n';
import { EllipsisIcon } from '../icons/EllipsisIcon';
import { HIT_SLOP } from '../sharedComponents/buttons/hitSlop';
import { palette } from '../styles/palette';
import { s } from '../styles/tachyons';

/** For a header's `headerRight`: three dots that open the screen's menu. */
export const optionsButton = (onPress: () => void, testID: string) => () => (
  <Pressable
    accessibilityLabel={t('orders.orderDetails.more')}
    accessibilityRole="button"
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={s.mr3}
    testID={testID}
  >
    <EllipsisIcon horizontal color={palette.black} />
  </Pressable>
);
