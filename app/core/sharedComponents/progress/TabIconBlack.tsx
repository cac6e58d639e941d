import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { MedalIcon } from '#/core/icons/MedalIcon';
import { OrdersIcon } from '#/core/icons/OrdersIcon';
import { ProfileIconBlack } from '#/core/icons/ProfileIconBlack';
import { ProfileIconRedDot } from '#/core/icons/ProfileIconRedDot';
import { ShopIcon } from '#/core/icons/ShopIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const redDot: ViewStyle = { height: 10, top: 0, right: 0 };

const profileWithRedDot = (
  <View style={s.asc}>
    <ProfileIconBlack testID="profileTabInactive" />
    <ProfileIconRedDot testID="profileTabInactiveRedDot" style={[s.absolute, redDot]} />
  </View>
);

/** The drawing of each tab. Focus doesn't change it: the label shows that. */
const TAB_MAP = (
  size = 26,
  color: string = palette.black,
): Record<string, ReactElement | undefined> => {
  const look = { size, color, style: s.asc };
  const profile = <ProfileIconBlack {...look} testID="profileTabInactive" />;
  return {
    shopDirectoryTab: <ShopIcon {...look} testID="storeDirectoryTabInactive" />,
    myLumoraTab: profile,
    myLumoraReddotTab: profileWithRedDot,
    profileTab: profile,
    profileReddotTab: profileWithRedDot,
    ordersTab: <OrdersIcon {...look} testID="ordersTabInactive" />,
    walletTab: <MapMarkerIconFulfilled {...look} testID="walletTabInactive" />,
    loyaltyTab: <MedalIcon {...look} testID="loyaltyTabActive" />,
  };
};

interface Props {
  name: string;
  /** Accepted, and without effect. */
  focused?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const TabIconBlack = ({ name, style }: Props) => (
  <View style={[s.flx_i, s.aic, s.jcfe, style]}>{TAB_MAP()[name]}</View>
);
