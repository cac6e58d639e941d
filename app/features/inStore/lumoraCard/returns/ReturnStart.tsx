import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS } from '#/core/helpers/platform';
import { isLargePhone, isShortPhone } from '#/core/helpers/screen';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { ORDER_REFUND_ADVICE_REQUEST } from '#/features/paying/orders/state/extraActions';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { getLumoraCardRoutine } from '../actions';
import { getHasLumoraCardWalletToken } from '../selectors';
import { ContentFixedBottom } from './ContentFixedBottom';
import { RefundIllustration } from './RefundIllustration';

const REQUESTS = [getLumoraCardRoutine.REQUEST, ORDER_REFUND_ADVICE_REQUEST];
const GAP = isLargePhone ? sizes.mv4 : sizes.mv3;

export const ReturnStart = ({ onReturn }: { onReturn: () => void }) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const hasWalletToken = useAppSelector(getHasLumoraCardWalletToken);
  const values = { activeLMCardName: useAppSelector(getActiveLumoraCardName) };
  const isLoading = useIsLoading(REQUESTS, hasWalletToken);

  useEffect(() => {
    if (!hasWalletToken) dispatch(getLumoraCardRoutine.trigger({ showErrorOnFailure: true }));
  }, [dispatch, hasWalletToken]);

  const steps = (
    <LMLoadingContainer isLoading={isLoading} style={[s.ph3, s.pt2, s.pb3]}>
      <LMTitleText I18nId="POS.card.lumoraCard.returnInit.header" interpolationValues={values} />
      <LMText
        I18nId={
          isIOS ? 'POS.card.lumoraCard.returnInit.ios' : 'POS.card.lumoraCard.returnInit.android'
        }
        interpolationValues={values}
        style={[s.f5, { marginVertical: GAP }]}
      />
      <View style={[s.aic, s.jcc, { flexGrow: 1 }]}>
        <RefundIllustration width={isShortPhone ? 150 : 280} />
      </View>
    </LMLoadingContainer>
  );
  const button = (
    <View style={{ paddingTop: GAP, paddingBottom: Math.max(insets.bottom, GAP) }}>
      <LMButton
        buttonV2
        disabled={!hasWalletToken}
        I18nId="POS.card.lumoraCard.returnInit.button"
        interpolationValues={values}
        onPress={onReturn}
        semiRounded
        testID="returnToCardBtn"
      />
      <LMText
        I18nId="POS.card.lumoraCard.returnInit.footer"
        style={[s.f7, s.gray40, s.tc, s.mt3]}
      />
    </View>
  );
  return (
    <View style={[s.flx_i, s.bg_white, { paddingTop: insets.top }]}>
      <LMBackButton color={palette.black} onPress={goBack} style={s.asfs} />
      <ContentFixedBottom bottomContent={isLoading ? null : button} scrollContent={steps} />
    </View>
  );
};
