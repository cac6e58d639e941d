import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ShopLogoIcon } from '#/core/icons/ShopLogoIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { MerchantLogo } from '../rows/MerchantLogo';

const MOST_ORDERS = 999;

const styles = StyleSheet.create({
  // Five stand in a row on the smallest phone too.
  tile: { width: 64, aspectRatio: 1, flexShrink: 1 },
  badge: { top: -4, right: -4 },
});

export const LogoTile = ({ children }: { children: ReactNode }) => (
  <View style={[styles.tile, s.br3, s.bg_gray96, s.aic, s.jcc]} testID="logoTile">
    {children}
  </View>
);

interface Props {
  numberOfOrders: number;
  /** Empty for none. */
  logoURL: string;
}

export const StoreLogo = ({ numberOfOrders, logoURL }: Props) => (
  <LogoTile>
    <MerchantLogo uri={logoURL} size={42}>
      <ShopLogoIcon size={32} />
    </MerchantLogo>
    {numberOfOrders > 1 ? (
      <View style={[s.absolute, styles.badge, s.ph1, s.br4, s.ba, s.b__white, s.bg_black]}>
        <LMText style={[s.f8, s.b, s.white]}>{`X ${Math.min(numberOfOrders, MOST_ORDERS)}`}</LMText>
      </View>
    ) : null}
  </LogoTile>
);
