import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ExclamationMarkIcon } from '#/core/icons/ExclamationMarkIcon';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { ProfileDetailsIcon } from '#/core/icons/ProfileDetailsIcon';
import { ShopBagIcon } from '#/core/icons/ShopBagIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import {
  MESSAGE_TYPE_GENERAL_MARKETING,
  MESSAGE_TYPE_INSTORE_MARKETING,
  MESSAGE_TYPE_NUVRA_MARKETING,
  MESSAGE_TYPE_PROMOTION_MARKETING,
  MESSAGE_TYPE_SERVICE,
  PRICE_DROP_NOTIFICATION,
} from '../constants';
import type { InboxMessage } from '../types';
import { InStoreInboxIcon } from './InStoreInboxIcon';
import { PromotionInboxIcon } from './PromotionInboxIcon';

const small = { width: 16 };

const getIcon = ({ type, messageTemplate }: InboxMessage): ReactNode => {
  switch (type) {
    case MESSAGE_TYPE_SERVICE:
      return (
        <View>
          <ProfileDetailsIcon width={16} />
          <ExclamationMarkIcon style={styles.mark} />
        </View>
      );
    case MESSAGE_TYPE_PROMOTION_MARKETING:
      return <PromotionInboxIcon style={small} />;
    case MESSAGE_TYPE_NUVRA_MARKETING:
      return <NuvraIcon />;
    case MESSAGE_TYPE_INSTORE_MARKETING:
      return <InStoreInboxIcon style={small} />;
    case MESSAGE_TYPE_GENERAL_MARKETING:
      if (messageTemplate === PRICE_DROP_NOTIFICATION) return <ShopBagIcon />;
      break;
    default:
  }
  return <LumoraIcon style={styles.logo} />;
};

/** Shows what a message is about. */
export const MessageIcon = ({ message }: { message: InboxMessage }) => (
  <View
    style={[
      styles.box,
      message.type === MESSAGE_TYPE_NUVRA_MARKETING ? s.bg_black : s.bg_lightestGray,
    ]}
  >
    {getIcon(message)}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 48,
    height: 48,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    width: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.white,
  },
  logo: { width: 21, height: 21 },
});
