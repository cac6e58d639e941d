import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { CheckIcon } from '#/core/icons/CheckIcon';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMTopBanner, type LMTopBannerHandle } from '#/core/sharedComponents/panels/LMTopBanner';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  fetchConsumerPromoWallet,
  viewPromoWalletSession,
} from '#/features/account/consumer/actions';
import {
  getIsPromoWalletFetching,
  getPromoWalletErrorMessage,
  getPromoWalletSessionViewed,
} from '#/features/account/consumer/selectors';
import { addPromoCode, clearPromoVerify } from '../actions';
import { getHasNeverLoaded, useActiveCoupons } from '../activeCoupons';
import { CouponRow } from '../components/CouponRow';
import { EnterCodePanel } from '../components/EnterCodePanel';
import { getPromoVerify } from '../selectors';
import { ADD_PROMO_CODE_CONTEXT_DEEPLINK } from '../types';

interface Props extends Partial<Pick<ScreenProps, 'route'>> {
  /** Of a link: it is added at once. */
  code?: string;
}

/** Loads the promotions, and adds a link's code to them. */
const useOpening = ({ code, route }: Props) => {
  const dispatch = useAppDispatch();
  const params = route?.params;
  const wasViewed = useAppSelector(getPromoWalletSessionViewed);
  const open = useEffectEvent(() => {
    if (!wasViewed) {
      dispatch(viewPromoWalletSession());
      amplitudeClient.logEvent('Promo tab views');
    }
    dispatch(fetchConsumerPromoWallet());
    dispatch(clearPromoVerify());
  });
  useEffect(() => open(), []);
  // The next link brings new params to the open screen, with the same code where the first try failed.
  useEffect(() => {
    if (code) dispatch(addPromoCode(code, ADD_PROMO_CODE_CONTEXT_DEEPLINK));
  }, [dispatch, code, params]);
};

const useSuccessBanner = () => {
  const dispatch = useAppDispatch();
  const { successMessage } = useAppSelector(getPromoVerify);
  const banner = useRef<LMTopBannerHandle>(null);
  // A message from before the opening is no news.
  const lastMessage = useRef(successMessage);

  useEffect(() => {
    if (successMessage && !lastMessage.current) {
      banner.current?.show();
      dispatch(fetchConsumerPromoWallet());
    }
    lastMessage.current = successMessage;
  }, [dispatch, successMessage]);
  return banner;
};

const Promotions = () => {
  const dispatch = useAppDispatch();
  const coupons = useActiveCoupons();
  const error = useAppSelector(getPromoWalletErrorMessage);
  const hasNeverLoaded = useAppSelector(getHasNeverLoaded);
  const { errorMessage, context } = useAppSelector(getPromoVerify);
  const hasCoupons = coupons.length > 0;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[s.ph3, s.pb4]}>
      {hasNeverLoaded ? null : (
        <LMText
          I18nId={`consumer.promoWallet.${hasCoupons ? 'desc' : 'descEmpty'}`}
          style={[s.f6, s.gray50, s.mv3]}
        />
      )}
      {hasCoupons ? <LMDottedLine style={s.mb3} /> : null}
      {errorMessage && context === ADD_PROMO_CODE_CONTEXT_DEEPLINK ? (
        <LMErrorText>{errorMessage}</LMErrorText>
      ) : null}
      {coupons.map((coupon, index) => (
        <CouponRow key={`${String(coupon.values)}-${index}`} coupon={coupon} />
      ))}
      {error ? (
        <View style={[s.aifs, s.mt3]}>
          <LMErrorText>{error}</LMErrorText>
          <LMButton
            small
            I18nId="consumer.promoWallet.tryAgain"
            onPress={() => dispatch(fetchConsumerPromoWallet())}
          />
        </View>
      ) : null}
    </ScrollView>
  );
};

export const PromoWalletContainer = (props: Props) => {
  const isFetching = useAppSelector(getIsPromoWalletFetching);
  const banner = useSuccessBanner();
  useOpening(props);

  return (
    <LMErrorBoundary>
      <View style={[s.flx_i, s.bg_white]}>
        <LMTitleText I18nId="consumer.profileTab.promoWallet" style={s.mh3} />
        <LMLoadingContainer isLoading={isFetching} style={s.pa0}>
          <Promotions />
        </LMLoadingContainer>
        <EnterCodePanel />
        <LMTopBanner
          ref={banner}
          I18nId="consumer.promoAdding.addSuccess"
          icon={<CheckIcon />}
          leaveDuration={500}
          style={{ width: '80%' }}
        />
      </View>
    </LMErrorBoundary>
  );
};
