import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { OrderId } from '#/features/paying/orders/types';
import { showHelpCenterReturnsAndRefunds } from '#/features/service/helpCentre/actions';

export const LumoraCardReturnSuccess = ({ order }: { order?: { id: OrderId } }) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  const country = useAppSelector(getCountryCode);
  const isLumoraCardEnabled = useAppSelector(getLumoraCardEnabled);

  const close = () =>
    order
      ? NavigationService.navigate('orderMain', { orderId: order.id, isLumoraCardEnabled })
      : goBack();

  return (
    <ScrollView bounces={false} style={[s.flx_i, s.bg_white]}>
      <View style={[s.bg_primary, s.br5, s.br__bottom, s.pb5, { paddingTop: top }]}>
        <LMCloseButton
          color={palette.black}
          onPress={close}
          relative
          style={[s.asfe, s.ma2]}
          type="alternate"
        />
        <LMText
          accessibilityRole="header"
          I18nId="POS.card.lumoraCard.returnSuccess.header"
          style={[s.f2, s.b, s.tc, s.mt4, s.mh4]}
        />
        <LMText
          I18nId="POS.card.lumoraCard.returnSuccess.primaryText"
          style={[s.f5, s.tc, s.mt3, s.mh4]}
        />
      </View>
      <View style={s.pa4}>
        <LMText I18nId="POS.card.lumoraCard.returnSuccess.secondaryText" style={[s.f5, s.tc]} />
        <LMText I18nId="POS.card.lumoraCard.returnSuccess.footer" style={[s.f5, s.tc, s.mt4]}>
          <LMText
            accessibilityRole="link"
            I18nId="POS.card.lumoraCard.returnSuccess.cta"
            onPress={() => dispatch(showHelpCenterReturnsAndRefunds(country))}
            style={[s.f5, s.b, s.underline]}
          />
        </LMText>
      </View>
    </ScrollView>
  );
};
