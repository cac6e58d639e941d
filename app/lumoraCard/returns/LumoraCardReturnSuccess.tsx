/*
 * Confirms that a return of a card purchase was submitted and tells the consumer what comes next.
 * There are two ways on: the close button, whose target depends on whether an order was given, and
 * a link to the help centre's page on returns. Both the country and the card flag come from the
 * store and are only passed along.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getCountryCode } from '../../consumer/selectors';
import { getLumoraCardEnabled } from '../../featureFlags/selectors';
import { showHelpCenterReturnsAndRefunds } from '../../helpCentre/actions';
import { NavigationService } from '../../navigation/NavigationService';
import type { OrderId } from '../../orders/types';
import { LMCloseButton } from '../../sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

/**
 * Only the order's id is used, and the order may be missing.
 */
export const LumoraCardReturnSuccess = ({ order }: { order?: { id: OrderId } }) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  const country = useAppSelector(getCountryCode);
  const isLumoraCardEnabled = useAppSelector(getLumoraCardEnabled);

  // With an order it opens that order's page, so the consumer doesn't land back in the return
  // form. Without one there is no id to open, and it goes back.
  const close = () =>
    order
      ? NavigationService.navigate('orderMain', { orderId: order.id, isLumoraCardEnabled })
      : goBack();

  // The top inset is padding inside the coloured block, so the colour reaches up behind the status
  // bar. Bouncing is off because a pull on iOS would show the white background above that block.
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
