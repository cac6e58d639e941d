import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { formatMoney } from '#/core/i18n/money';
import { UpsideDownIceCream } from '#/core/images/upsideDownIceCream';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { showNewTicket } from '#/features/service/helpCentre/actions';
import { getMembershipPrice } from '../selectors';

const wideGap = { marginTop: sizes.mt3 + sizes.mt1 };
const TEST_ID = 'addCardPrompt';

/** The wallet refused a member's card. Who wasn't given the fee back is led to the support. */
export const LumoraCardAddCardForMembershipError = ({
  refunded = false,
}: {
  refunded?: boolean;
}) => {
  const dispatch = useAppDispatch();
  // As it was charged: the status that is read after the refund brings the next plan's price, or none.
  const [price] = useState(formatMoney(useAppSelector(getMembershipPrice)));
  useBackButton(leaveToShop);
  const texts = `POS.card.addCardForMembershipError.${refunded ? 'success' : 'failure'}`;
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView
        contentContainerStyle={[s.pl3, s.pr4, s.pb4]}
        showsVerticalScrollIndicator={false}
        style={s.flx_i}
      >
        <LMTitleText I18nId={`${texts}.header`} testID={TEST_ID} />
        <LMText I18nId={`${texts}.p1`} style={[s.f5, s.mt3]} testID={TEST_ID} />
        <LMText
          I18nId={`${texts}.p2`}
          interpolationValues={{ price }}
          style={[s.f5, wideGap]}
          testID={TEST_ID}
        />
        <LMText I18nId={`${texts}.p3`} style={[s.f5, s.b, wideGap]} testID={TEST_ID} />
        <UpsideDownIceCream style={s.mt4} />
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          fullWidth
          I18nId={`${texts}.button`}
          onPress={refunded ? leaveToShop : () => dispatch(showNewTicket())}
        />
      </View>
    </SafeAreaView>
  );
};
