import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { softShadow } from '#/core/styles/softShadow';
import { s, sizes } from '#/core/styles/tachyons';
import { openAddPromotion } from '../openAddPromotion';

const liftedUp: ViewStyle = { ...softShadow, shadowOffset: { width: 0, height: -8 } };
const button: ViewStyle = { height: 64 };

export const EnterCodePanel = () => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        s.bg_white,
        s.br5,
        s.br__top,
        s.pa3,
        { paddingBottom: Math.max(bottom, sizes.pb3) },
        liftedUp,
      ]}
    >
      <LMButton
        semiRounded
        type="primary-dark"
        I18nId="consumer.promoWallet.enterPromoCode"
        onPress={() => openAddPromotion(t('tabBar.promotion'))}
        style={button}
      />
    </View>
  );
};
