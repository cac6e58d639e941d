import { Pressable } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { EllipsisIcon } from '#/core/icons/EllipsisIcon';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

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
