import { useState } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { I18n, t } from '#/core/i18n/I18n';
import { AutoPayIcon } from '#/core/icons/AutoPayIcon';
import { getCountryCode } from '#/core/requests/context';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import { s } from '#/core/styles/tachyons';
import { getPaymentAuthorisationURL } from '#/features/account/legal/legalAddresses';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST, enableAutoPay } from '../../actions';
import type { OrderRecord } from '../../types';
import { rounded } from '../screen/styles';
import { Banner } from './Banner';

const openAuthorisation = () => {
  const url = getPaymentAuthorisationURL(getCountryCode(), I18n.locale);
  if (url) openLinkingURL({ url });
};

const Consent = () => {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <LMText I18nId="orders.orderContainer.autoPayBanner.subbody" style={[s.f8, s.gray40, s.mt1]}>
      <LMText
        I18nId="orders.orderContainer.autoPayBanner.subbody-link"
        accessibilityRole="link"
        onPress={openAuthorisation}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={[s.f8, s.b, s.underline, isPressed ? s.black_50 : s.gray40]}
      />
    </LMText>
  );
};

export const AutoPayBanner = ({ order }: { order: OrderRecord }) => {
  const dispatch = useAppDispatch();
  const [turnOn, isTurningOn] = useActOnce(
    () => {
      amplitudeClient.logEvent('Pressed Autopay On');
      dispatch(enableAutoPay(order.id));
    },
    useAppSelector(state => IsLoading(state, CONSUMER_LENDING_ENABLE_AUTOPAY_REQUEST)),
  );
  return (
    <View style={[s.bg_gray96, rounded]}>
      <Banner
        leftIcon={<AutoPayIcon />}
        heading={t('orders.orderContainer.autoPayBanner.title')}
        content={t('orders.orderContainer.autoPayBanner.body')}
        subcontent={<Consent />}
        contentStyles={s.mh2}
        rightIcon={
          <LMButton
            small
            semiRounded
            type="primary-dark"
            I18nId="orders.orderContainer.autoPayBanner.cta"
            loading={isTurningOn}
            onPress={turnOn}
            testID="autopay-button"
          />
        }
      />
    </View>
  );
};
