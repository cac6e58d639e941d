import { View } from 'react-native';

import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { s } from '#/core/styles/tachyons';
import type { GhostCardMerchant } from '../../merchant';

interface Props {
  merchant: GhostCardMerchant;
  size?: number;
}

export const MerchantLogo = ({ merchant, size = 64 }: Props) => (
  <View style={[s.aic, s.jcc, s.bg_gray96, { width: size, height: size, borderRadius: size / 4 }]}>
    {merchant.logo ? (
      <LMStoreLogo
        imageUri={merchant.logo}
        storeName={merchant.name}
        size={size * 0.8}
        displayError={false}
      />
    ) : null}
  </View>
);
